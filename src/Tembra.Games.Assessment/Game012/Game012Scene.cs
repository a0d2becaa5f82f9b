/*
 * Builds the classroom scene, where the child matches a block to the picture on the board. Build
 * lays out fresh blocks for each round and gives the controller one set of sparkles and one card
 * per round, both in round order. The controller looks them up by challenge number minus one, and
 * the sparkles within a set by option index, so neither order may change.
 */
namespace Tembra.Games.Assessment.Game012;

/// <summary>
/// In the classroom, a picture card hangs on the board, and the child finds the block that rhymes with it.
/// </summary>
public sealed class Game012Scene() : CheckUpScene(12, Setting.Classroom, new Rhymes(level: 1))
{
    private static readonly Vector2 Board = new(0, 2.15f);

    protected override Line Story => new("There is a picture on the board!", "¡Hay un dibujo en el pizarrón!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        stage.Exhibits(stage.Each(round => round.Lesson.Shown[0]), Board, step: 1.55f);
        stage.Options(
            new()
            {
                OnHue = Holders.Block,
                Size = new(2.6f),
                Layout = Layout.Ground(),
                FreshEachRound = true,
            }
        );
        stage.Reunites(round => round.Answer, level: -3.4f, size: 1.65f);
        stage.OwnSubjects();
        stage.Controller(
            new Refresh_EE_Game_012_ChallengeController
            {
                oppSparkle = stage.Each(round => new Sparkle([
                    .. round.Options.Select(option => Fx.Sparkle.At(option.Home)),
                ])),
                oppCard = stage.Each(round => Card(stage, round)),
                avatarAnimator = stage.Cast.AvatarFront.Require<Animator>(),
            }
        );
    }

    private static SpriteRenderer Card(Stage stage, StagedRound round)
    {
        var card = stage.Prop(Cards.Picture(round.Lesson.Shown[0], Hue.At(round.Index)), Board, size: 2.7f).Picture();
        // The cards of all rounds lie on the same spot, so each starts invisible and waits for the
        // controller to fade it in.
        card.Alpha = 0;
        return card;
    }
}
