using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Guided.Framed;
using Tembra.Games.Guided.Hinting;
using Tembra.Games.Guided.Keepsakes;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game536;

/// <summary>In the playroom, the child answers a question about each little story, and the books that are read pile up.</summary>
public sealed class Game536Scene() : GuidedScene(536, Setting.Playroom, new StoryQuestions(level: 2))
{
    private const float BookThickness = 0.42f;

    private static readonly Holder OpenBook = new(
        "open story book",
        460,
        270,
        Composed.Around(-106, -4, 170, 190),
        s =>
        {
            s.Bold(Box(-226, -122, 452, 252, 14), Paints.Cherry, 6);
            s.Bold(Curve("M0-112Q100-138 210-122V112Q100 98 0 120Z").Paired, Paints.Linen, 0);
            s.Line("M0-112V120", Paints.Linen.Dark(0.25f), 4);
            s.Line("M32-66H178M32-26H178M32 14H178M32 54H124", Paints.Stone, 10);
        }
    );

    protected override Line Story => new("It is story time!", "¡Es la hora del cuento!");

    protected override void Build(Stage stage)
    {
        stage.Prop(Props.Shelf(780).WithPivot(0.5f, 0.93f), new Vector2(0, 0.5f), order: -12);
        var (book, pages) = stage
            .SharedSubjects(new() { On = OpenBook, Area = new(new(-4.2f, 0.45f), new(1.8f, 3.7f)) })
            .Single();
        var game = stage.Controller(
            new GP_Game_536_ChallengeController
            {
                tutorialId = 1,
                continuouslyOptionRotationId = 2,
                middleObj = book,
                middleSprite = pages,
            }
        );
        stage.HintedOptions(
            game,
            new()
            {
                OnHue = FrameProps.Dish,
                Size = new(2.6f),
                Layout = Layout.Row(y: -2.4f),
                Children = [OptionPart.Holder],
            }
        );
        stage.Earns(
            round =>
                stage.Prop(
                    ClosedBook(Hue.At(round.Index)),
                    new Vector2(3.3f + round.Index % 2 * 0.2f, 0.5f + BookThickness * round.Index)
                ),
            Sounds.PageTurn
        );
        stage.Direct(game);
        stage.Hinted().Question.After.Signal(game.RotateOptionContinuously);
    }

    private static Sprite ClosedBook(Hue hue) =>
        Drawn.Sprite(
            $"{hue} book lying down",
            s =>
            {
                s.Bold(Box(-76, -32, 152, 30, 8), new Ink(hue.Color), 3);
                s.Flat(Box(-58, -24, 134, 14, 3), Paints.Linen);
            }
        );
}
