/*
 * Builds a pattern game with flags as options and boards that show the pattern to be continued.
 * When a round's correct section begins, the last board is redrawn with the chosen flag's picture
 * in it.
 */
namespace Tembra.Games.Assessment.Game1007;

/// <summary>In the harbour, the child picks the flag that carries a pattern on.</summary>
public sealed class Game1007Scene() : CheckUpScene(1007, Setting.Harbour, new Patterns(level: 1))
{
    protected override Line Story => new("Look at the flags in the harbor!", "¡Mira las banderas del puerto!");

    public override Sprite Icon => Pictures.Flag;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        var game = stage.Controller(new EE_Game_007_OverrideScript());
        var boards = stage.Subjects(new() { Area = new Bounds(new(-5, 0.7f), new(5, 3.5f)), OnLine = true });
        stage.Options(
            new()
            {
                OnHue = Holders.Flag,
                Size = new(3, 3.5f),
                Layout = Layout.Ground(-3.6f),
            }
        );
        stage.Reunites(round => round.Answer, level: -3.6f, size: 2.3f);
        foreach (var round in stage.Rounds)
        {
            // Whichever flag was chosen, its picture carries the pattern on. What comes before it is the first wrong
            // answer.
            var last = boards[round.Index][^1];
            // One picture is prepared for each option, in option order, so that an option's index
            // finds its own.
            var units = round.Options.ConvertAll(option =>
                Groups.Line(round.Lesson.Wrong[0].Picture, option.Choice.Picture)
            );
            // ansId is read when the signal runs, not while the scene is built, so it stands for
            // the option chosen in play.
            round.Correct.Before.Signal(() => last.Sprite = Finished(stage, last.Sprite!, units[game.ansId]), "go on");
        }
    }

    private static Sprite Finished(Stage stage, Sprite gapped, Sprite unit)
    {
        // The new board takes the old sprite's size, turned into whole pixels, so that the swap
        // does not change how large it looks.
        var pixels = Vector2.Round(gapped.Size * Screen.PixelsPerUnit);
        // Leaves a margin around the pattern: a 3 by 2 board has 2.58 by 1.4 left for it.
        var room = gapped.Size - new Vector2(0.42f, 0.6f);
        return Mounting.Compose(
            stage.Furniture.Board((int)pixels.X, (int)pixels.Y),
            unit.Fitted(room.X, room.Y),
            1,
            Vector2.Zero
        );
    }
}
