using System.Numerics;

namespace LanternStreet.Core.DevTools.Colliders;

/// <summary>Joins neighbouring boxes into larger ones, for as long as two boxes share a whole side.</summary>
sealed class BoxMerger(int cellsPerEdge)
{
    const int Axes = 3;

    readonly Dictionary<Vector3Int, Box> boxes = [];

    public List<Box> MergeBoxes(IEnumerable<Box> cells)
    {
        foreach (var cell in cells) boxes.Add(cell.MinGridPos, cell);
        bool hasMerged;
        do
        {
            hasMerged = false;
            for (var axis = 0; axis < Axes; axis++) hasMerged |= MergeAlong(axis);
        }
        while (hasMerged);
        return [.. boxes.Values.OrderBy(box => (box.MinGridPos.X, box.MinGridPos.Y, box.MinGridPos.Z))];
    }

    /// <summary>Lets every box take in the boxes that follow it along an axis. Returns whether any did.</summary>
    bool MergeAlong(int axis)
    {
        var hasMerged = false;
        foreach (var position in boxes.Keys.OrderBy(position => position[axis]).ToList())
        {
            while (boxes.TryGetValue(position, out var box) && FindNext(box, axis) is { } next)
            {
                boxes.Remove(next.MinGridPos);
                boxes[position] = Join(box, next, axis);
                hasMerged = true;
            }
        }
        return hasMerged;
    }

    Box? FindNext(Box box, int axis)
    {
        var position = box.MinGridPos + Along(axis, box.GridSize[axis]);
        if (position[axis] >= cellsPerEdge || !boxes.TryGetValue(position, out var next)) return null;
        return Enumerable.Range(0, Axes).All(other => other == axis || next.GridSize[other] == box.GridSize[other]) ? next : null;
    }

    static Box Join(Box box, Box next, int axis)
    {
        var sizeAlong = axis switch { 0 => next.Size * Vector3.UnitX, 1 => next.Size * Vector3.UnitY, _ => next.Size * Vector3.UnitZ };
        return new Box(box.MinGridPos, box.GridSize + Along(axis, next.GridSize[axis]))
        {
            Center = box.Center + sizeAlong / 2,
            Size = box.Size + sizeAlong,
        };
    }

    static Vector3Int Along(int axis, int cells) => axis switch { 0 => new(cells, 0, 0), 1 => new(0, cells, 0), _ => new(0, 0, cells) };
}
