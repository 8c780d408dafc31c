namespace LanternStreet.Game.Companies;

/// <summary>The icon and the colour of a job in the player's company.</summary>
readonly record struct StaffJobStyle(string Icon, SKColor Color)
{
    /// <summary>The style of a <see cref="StaffJob"/> or a <see cref="ShopJob"/>.</summary>
    public static StaffJobStyle Of(int jobId) => jobId switch
    {
        StaffJob.Programmer => new("code", Colors.Rgb(0x2f69b8)),
        StaffJob.Designer => new("idea", Colors.Rgb(0xb97a0e)),
        StaffJob.Artist => new("brush", Colors.Rgb(0xc7304e)),
        StaffJob.Musician => new("music", Colors.Rgb(0x7b4fb3)),
        ShopJob.Packer => new("box", Colors.Rgb(0xb97a0e)),
        ShopJob.Buyer => new("cart", Colors.Rgb(0x2f69b8)),
        ShopJob.Photographer => new("eye", Colors.Rgb(0x7b4fb3)),
        ShopJob.Listener => new("chat", Colors.Rgb(0x177d59)),
        ShopJob.Marketing => new("mic", Colors.Rgb(0xc7304e)),
        ShopJob.QualityChecker => new("search", Colors.Rgb(0x655e87)),
        _ => new("user", Theme.Soft),
    };

    /// <summary>A round mark with the icon, for the corner of a portrait.</summary>
    public IconTile CreateMark(float size) => new(Icon, size, Color, round: true);
}
