namespace Tembra.Games.Mechanics.Keepsakes;

/// <summary>
/// The small board above the host, apart from the play, where keepsakes hang that a child could take for answers. It
/// comes with the first of them.
/// </summary>
internal sealed class KeepsakeBoard : Component
{
    private const int Width = 204;
    private const int Height = 156;
    private const float Rim = 0.2f;
    private const double FadeTime = 0.2;

    private static readonly Vector2 Place = new(-6.65f, 1.7f);

    private readonly List<SceneObject> kept = [];
    private bool isShown;

    private KeepsakeBoard() { }

    public static KeepsakeBoard On(Stage stage) =>
        stage.Board(Width, Height, Place, order: -7).Unseen().Add(new KeepsakeBoard());

    /// <summary>Hangs something up in the place of a round, however large and wherever it was meant to be.</summary>
    public void Keep(SceneObject thing, StagedRound round, int rounds)
    {
        var columns = (int)MathF.Ceiling(MathF.Sqrt(rounds * 1.3f));
        var rows = (rounds + columns - 1) / columns;
        var cell =
            (new Vector2(Width, Height) / Screen.PixelsPerUnit - new Vector2(2 * Rim)) / new Vector2(columns, rows);
        var (row, column) = Math.DivRem(round.Index, columns);

        thing.Position = Place + cell * new Vector2(column - (columns - 1) / 2f, (rows - 1) / 2f - row);
        var picture = thing.Picture();
        picture.Order = Owner.Picture().Order + 1;
        picture.Sprite = picture.Sprite!.WithPivot(0.5f, 0.5f).Fitted(cell.X, cell.Y);
        thing.Get<GroundShadow>()?.Enabled = false;
        kept.Add(thing);
    }

    protected override void OnUpdate()
    {
        if (isShown || !kept.Exists(thing => thing.Active))
            return;
        isShown = true;
        Owner.Picture().FadeTo(1, FadeTime);
    }
}
