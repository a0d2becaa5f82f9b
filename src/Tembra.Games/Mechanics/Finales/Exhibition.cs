namespace Tembra.Games.Mechanics;

/// <summary>All that a board has shown in the course of the game is up there once more when it ends.</summary>
public static class Exhibition
{
    internal const string Board = "Exhibition";

    /// <param name="middle">Of the board.</param>
    public static void Exhibits(this Stage stage, IEnumerable<Sprite> pictures, Vector2 middle, float step)
    {
        var (board, shown) = (new SceneObject(Board), pictures.ToList());
        stage.Reunions.Add(board);
        foreach (var (place, picture) in shown.Index())
        {
            var at = middle + Vector2.UnitX * step * (place - (shown.Count - 1) / 2f);
            var exhibit = stage.Prop(picture.WithPivot(0.5f, 0.5f), at, size: 0.92f * step, board).Hidden();
            stage.Ending.Before.Enters(exhibit);
        }
    }
}
