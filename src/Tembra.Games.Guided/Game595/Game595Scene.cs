/*
 * Sets up a word blending game around a single crystal ball, whose sprite is swapped as the rounds
 * go on. It holds the gap when a round is prepared, the right choice's picture when the gap is
 * filled, nothing when the ball clears, and a rainbow at the ending. The bubbles with the options
 * are made before the controller, which takes their sprites.
 */
using Tembra.Games.Guided.Sets.HandLed;

namespace Tembra.Games.Guided.Game595;

/// <summary>
/// In the forest, the child blends sounds into a word, and what it names appears in the crystal ball.
/// </summary>
public sealed class Game595Scene() : GuidedScene(595, Setting.MagicalForest, new Blending(level: 3))
{
    private const float BallSize = 3.7f;

    private static readonly Vector2 BallPlace = new(0, 1.55f);

    public override Sprite Icon => Ball(Choices.Gap);

    protected override Line Story =>
        new("What is hiding in my crystal ball?", "¿Qué se esconde en mi bola de cristal?");

    protected override int RoundCount => 3;

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        // The table is held near its top edge and placed 0.47 of the ball's size below the ball's
        // centre: 1.55 - 3.7 * 0.47 is about -0.19. That is just inside the ball's lower edge, so
        // the ball seems to rest on it.
        stage.Prop(
            stage.Furniture.Table(300, 130).WithPivot(0.5f, 0.93f),
            BallPlace - Vector2.UnitY * BallSize * 0.47f,
            order: -8
        );
        var frames = new Frames(
            stage,
            FrameShapes.Bubble,
            new()
            {
                Count = 2,
                Size = new(2.7f),
                Layout = Layout.At(new(-3.5f, -2), new(3.5f, -2)),
                Motion = Motions.Bob,
            }
        );
        var game = stage.Controller(
            new Override_GP_Game_595_ChallengeController { greenFrame = frames.Green, frameSprites = frames.ByRound }
        );
        var (ball, sparkle) = (stage.Prop(Ball(Choices.Gap), BallPlace).Picture(), Fx.Sparkle.At(BallPlace));
        foreach (var round in stage.Rounds)
        {
            // The rounds share one ball, so each has to put the gap back, or the ball would keep
            // what the round before left in it.
            round.Prepare(() => ball.Sprite = Ball(Choices.Gap));
            round.FillsGap(() => ball.Sprite = Ball(round.Right.Choice.Picture), at: ball.Owner);
            round.Correct.Before.Signal(() => ball.Sprite = Clear, "the ball clears");
        }
        // Built once and kept, so that the sprite announced to WillShow is the same one that the
        // ending puts into the ball.
        var wonder = Ball(Pictures.Rainbow);
        stage.WillShow(wonder);
        stage.Ending.Before.Signal(() => ball.Sprite = wonder, "end in wonder").Signal(sparkle.Play);
        stage.LeadsByHand(game);
        stage.Exhibits(stage.Each(round => round.Answer), new Vector2(0, -2.9f), step: 2.3f);
        stage.RocksHint(game.InfiniteWiggle);
        stage.Every(round => round.Correct.Before).Sound(Sounds.Magic);
    }

    /// <summary>
    /// Fitted to the same square as the filled ball, so swapping the two does not change its size.
    /// </summary>
    private static Sprite Clear => FrameProps.Globe(Hue.Purple).Sprite.Fitted(BallSize, BallSize);

    private static Sprite Ball(Sprite picture) => FrameProps.Globe(Hue.Purple).With(picture).Fitted(BallSize, BallSize);
}
