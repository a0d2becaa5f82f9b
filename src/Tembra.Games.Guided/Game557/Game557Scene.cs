/*
 * Shows a numeral or dots on a bobbing cloud and offers cards to match, beside a tower that starts
 * dark. The number of rounds is taken from the tower's floors, so the last match lights the last
 * floor. The lit floors are prepared hidden during Build, and each is shown with a ding in its
 * round's solved story.
 */
using Tembra.Games.Sets.DotCards;

namespace Tembra.Games.Guided.Game557;

/// <summary>
/// In the city, the child matches numerals with dots, and each match lights another floor of a tower.
/// </summary>
public sealed class Game557Scene() : GuidedScene(557, Setting.City, new MatchTheNumeral(level: 3))
{
    private static readonly Vector2 TowerFoot = new(3, -1.15f);

    protected override Line Story =>
        new("Let's turn on the lights in the new tower!", "¡Hay que encender las luces de la torre nueva!");

    /// <summary>
    /// Keep this tied to the art: more rounds would ask LitFloor for floors the tower lacks, and
    /// fewer would leave some dark.
    /// </summary>
    protected override int RoundCount => TowerArt.Floors;

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_557_ChallengeController());
        stage.Subjects(
            new()
            {
                On = Holders.Cloud,
                Area = Bounds.Around(new Vector2(-1.6f, 2.3f), new Vector2(4.4f, 3.2f)),
                Motion = Motions.Bob,
            }
        );
        stage.FramedOptions(
            game,
            hue => Cards.Blank(hue, 330, 210),
            new() { Size = new(3.2f, 2.1f), Layout = Layout.Ground(-3.6f) }
        );
        stage.PointsOutAfterHint(game.WiggleOption);
        stage.Prop(TowerArt.Tower, TowerFoot, order: -15);
        // A lit floor is drawn at the same foot as the tower and one layer above it, -14 over -15,
        // so it covers the dark floor exactly where the art puts it.
        foreach (var round in stage.Rounds)
            round
                .Solved.Story.Show(stage.Prop(TowerArt.LitFloor(round.Number), TowerFoot, order: -14).Hidden())
                .Sound(Sounds.Ding);
        stage.ReunitesNumbersWithDots(round => [round.Right.Choice.Picture], level: -3.7f);
    }
}
