Console.WriteLine("Lantern Street");
