/*
 * Stages three subtraction stories, each told with crabs and then written as an equation. Stories
 * fixes the numbers, and Suits turns away any round that doesn't have them. Build makes the shared
 * equation, the bar and one CrabStory per round before the controller, because the controller
 * takes their parts. Only then can each story write its steps, since Write needs the controller.
 */
using Tembra.Games.Sets.EquationBoxes;
using Tembra.Games.Sets.NumberSentences;

namespace Tembra.Games.Guided.Game484;

/// <summary>On the beach, the child counts crabs, sees some taken away, and writes that story with numbers.</summary>
public sealed class Game484Scene() : GuidedScene(484, Setting.Beach, new TakingAway(level: 4, Pictures.Crab))
{
    private const float EquationLevel = 0.3f;
    /// <summary>
    /// All the numbers the stories use, differences included, must stay from 1 to this, or the bar
    /// has no card for them.
    /// </summary>
    private const int BarLength = 10;

    /// <summary>How many there are, and how many are taken. The controller fixes the second challenge's.</summary>
    private static readonly int[][] Stories =
    [
        [6, 2],
        [10, 5],
        [9, 3],
    ];

    public override Sprite Icon => Pictures.Crab;

    protected override Line Story =>
        new("The crabs are playing on the sand!", "¡Los cangrejos están jugando en la arena!");

    protected override int RoundCount => Stories.Length;

    /// <summary>
    /// Challenges count from 1, so challenge 1 is compared with row 0. Order and length matter too:
    /// 6 then 2 passes, but 2 then 6 does not.
    /// </summary>
    protected override bool Suits(Round round, int challenge) =>
        round.Quantities.Select(group => group.Count).SequenceEqual(Stories[challenge - 1]);

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.HowToPlay = Patter.TapIt;
        stage.Keyboard = new KeyboardAccessibilityManagerGenericScript_GP_Game_484();
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.NeedsOneAnswer();

        var equation = new NumberSentence(stage, "−", EquationLevel);
        // This handler is what lets a placed number be dragged out of its box again; the cards of
        // the bar get a different one.
        foreach (var number in equation.Numbers)
            number.Touchable().Add(new AnswerInteractionManager_GP_Game_484());
        var (gap, bar) = (stage.Prop(Choices.Gap, equation.Boxes[0].Position).Hidden(), Bar(stage));
        var stories = stage.Each(round => new CrabStory(stage, round, equation, bar));
        var game = stage.Controller(
            new ChallengeController_GP_Game_484
            {
                fadeInOutObjectList = [.. stories.Select(story => story.Parts)],
                answerBox = [.. equation.Numbers.Select(number => number.Picture())],
                poogGameObj = gap,
                optionClickAudio = Sounds.PickUp,
                answerSnapAudio = Sounds.Snap,
            }
        );
        // A second pass, because the controller above is built from the parts of these same
        // stories.
        foreach (var story in stories)
            story.Write(game);
        // Those who are left in the last story, above its sign.
        stage.Reunites(
            [Groups.Rows(Pictures.Crab, Stories[^1][0] - Stories[^1][1], perRow: 3)],
            level: -1.6f,
            size: 2.5f,
            middle: 2.8f
        );
        // Each row gains its difference as a third number: 6, 2 becomes 6, 2, 4.
        stage.PutsUpSigns("−", [.. Stories.Select(story => (int[])[.. story, story[0] - story[1]])], level: -3.9f);
    }

    /// <summary>The numbers from one to ten in two rows on a tray, which is their parent.</summary>
    private static SceneObject[] Bar(Stage stage)
    {
        // The cards are placed around this tray's position. Their handlers keep isOptionSelection
        // at false here, which makes them draggable.
        var tray = stage.Prop(stage.Furniture.Tray(680, 250), new Vector2(0, -2.45f), order: -8).Hidden();
        return
        [
            .. Layout
                .Grid(5, Bounds.Around(tray.Position, new Vector2(7.8f, 2.72f)))
                .Places(BarLength, 0)
                .Select(
                    (at, i) =>
                        stage
                            .Prop(NumberSentence.Card(i + 1, Hue.At(i + 1), Scenery.SmallestTarget), at, parent: tray)
                            .CanPulse()
                            .AsOption(new InteractionManager_GP_Game_484())
                ),
        ];
    }
}
