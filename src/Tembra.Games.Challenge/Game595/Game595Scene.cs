/*
 * Builds a blending game around one ball whose sprite is swapped as the game goes on. It shows a
 * gap while a round is open, the found picture once the gap is filled, and a unicorn at the close.
 * The controller sets the gap and the closing picture, while the callbacks made here for each
 * round set the found one.
 */
namespace Tembra.Games.Challenge.Game595;

/// <summary>
/// The crystal ball hides something. The child blends sounds into its name, and finds it in a bubble.
/// </summary>
public sealed class Game595Scene() : ChallengeScene(595, Setting.MagicalForest, new Blending(level: 3))
{
    private const float BallSize = 3.4f;

    private static readonly Vector2 BallPlace = new(0, 0.9f);

    protected override Line Story =>
        new("What is hiding in my crystal ball?", "¿Qué se esconde en mi bola de cristal?");

    protected override void Build(Stage stage)
    {
        // The pivot lies near the table's top edge, which puts that edge just under the ball, at
        // 0.9 - 3.4 * 0.47 = -0.7.
        stage.Prop(
            stage.Furniture.Table(300, 130).WithPivot(0.5f, 0.93f),
            BallPlace - Vector2.UnitY * BallSize * 0.47f,
            order: -8
        );
        var ball = stage.Prop(Ball(Choices.Gap), BallPlace);
        // The controller looks the sprites up by challenge, so the gaps come first, one for each
        // round, and the unicorn must stay last.
        var game = stage.Controller(
            new Game_595_ChallengeController
            {
                mainRefImageObject = ball,
                referenceObjectSprites = [.. stage.Each(_ => Ball(Choices.Gap)), Ball(Pictures.Unicorn)],
            }
        );
        stage.WillShow(game.referenceObjectSprites);
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameShapes.Bubble,
                Size = new(2.5f),
                Layout = Layout.At(new(-3.6f, 1.3f), new(-3.4f, -1.9f), new(3.6f, 1.3f), new(3.4f, -1.9f)),
                Motion = Motions.Bob,
            }
        );
        // Taps count from the end of the question on, before the prompt has been spoken.
        stage.Every(round => round.Question.After).Signal(game.QuestionFinished);
        foreach (var round in stage.Rounds)
        {
            round.Question.End = game.PromptFinished;
            var found = Ball(round.Right.Choice.Picture);
            round.FillsGap(() => ball.Picture().Sprite = found, at: ball);
            round.Correct.Before.Sound(Sounds.Magic);
        }
        stage.Exhibits(stage.Each(round => round.Answer), new Vector2(0, -3.1f), step: 1.9f);
        // ChallengeId is still that of the last round here, which as an index from 0 points just
        // past the gaps, at the unicorn.
        stage.Rounds[^1].Solved.After.Signal(game.UpdateOutroImage).Effect(Fx.Sparkle, ball).Wait(1);
    }

    private static Sprite Ball(Sprite picture) => FrameProps.Globe(Hue.Purple).With(picture).Fitted(BallSize, BallSize);
}
