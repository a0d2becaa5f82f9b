/*
 * Sets up a reading game in which questions about a story appear on an open book, and closed books
 * pile up on a shelf as rounds are won. The controller is created before the options because
 * HintedOptions takes it, and its methods later serve as signals for pointing out and for the
 * hint.
 */
using static Tembra.Art.Props.ReadingArt;

namespace Tembra.Games.Guided.Game536;

/// <summary>
/// In the playroom, the child answers a question about each little story, and the books that are read pile up.
/// </summary>
public sealed class Game536Scene() : GuidedScene(536, Setting.Playroom, new StoryQuestions(level: 2))
{
    private const float BookThickness = 0.42f;

    protected override Line Story => new("Let's read lots of books!", "¡Vamos a leer un montón de libros!");

    protected override void Build(Stage stage)
    {
        stage.Shelf(780, new Vector2(0, 0.5f), order: -12);
        stage.SharedSubjects(new() { On = OpenBook, Area = new(new(-4.2f, 0.45f), new(1.8f, 3.7f)) });
        var game = stage.Controller(
            new GP_Game_536_ChallengeController { tutorialId = 1, continuouslyOptionRotationId = 2 }
        );
        stage.HintedOptions(
            game,
            new()
            {
                OnHue = FrameProps.Dish,
                Size = new(2.6f),
                Layout = Layout.Table(y: -2.9f),
                Children = [OptionPart.Holder],
            }
        );
        // The pile starts at the shelf's height of 0.5 and rises by one thickness a round, while x
        // alternates: index 0 lies at (3.3, 0.5), index 1 at (3.5, 0.92), index 2 at (3.3, 1.34).
        stage.Earns(
            round =>
                stage.Prop(
                    ClosedBook(Hue.At(round.Index)),
                    new Vector2(3.3f + round.Index % 2 * 0.2f, 0.5f + BookThickness * round.Index)
                ),
            Sounds.PageTurn
        );
        stage.Reunites(round => round.Answer, level: -2.9f, size: 1.8f, step: 2);
        stage.PointsOutAfterHint(game.WiggleOptions);
        // The hint does not start by itself: the hinted round's question timeline signals it once
        // the question is over.
        stage.Hinted().Question.After.Signal(game.RotateOptionContinuously);
    }
}
