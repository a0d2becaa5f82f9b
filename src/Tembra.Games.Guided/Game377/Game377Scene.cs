/*
 * Stages three rounds of putting more than a given number of oranges in a basket. In the first the
 * oranges move in by themselves, in the second they already lie there and the pink button just
 * needs a press, and in the third the child drags them. Basket, box and pink button are shared,
 * while each round has its own group of oranges, which the controller shows in turn. Orange and
 * PlaceInBasket must agree on the index, as it decides both an orange's place and whether it
 * starts inside.
 */
using Tembra.Art.Sketching;
using static Tembra.Games.Guided.Game377.GP_Game_377ChallengeController;

namespace Tembra.Games.Guided.Game377;

/// <summary>
/// In the orchard, the child fills a basket with more oranges than a number says, and presses the pink button.
/// </summary>
public sealed class Game377Scene() : GuidedScene(377, Setting.Orchard, new MoreThan(level: 2, Pictures.Orange))
{
    /// <summary>
    /// Needed has to stay below this in the second round, where the last orange must be a loose
    /// one.
    /// </summary>
    private const int OrangesEach = 6;
    private const float BasketSize = 4.8f;
    private static readonly Vector2 BasketPlace = new(-2.6f, -1.8f);
    private static readonly Vector2 BoxPlace = new(2.7f, -2.2f);
    private static readonly Line PressPink = new("Press the pink button.", "Toca el botón rosa.");
    private static readonly Line WhenDone = new(
        "Press the pink button when you are done.",
        "Toca el botón rosa cuando termines."
    );
    private static readonly Line AlreadyEnough = new(
        "The basket has enough already.",
        "La canasta ya tiene suficientes."
    );
    private static readonly Line FillBasket = new(
        "Drag oranges into the basket. Then press the pink button.",
        "Arrastra naranjas a la canasta. Luego toca el botón rosa."
    );

    public override Sprite Icon => Setting.Furniture.DeepBasket;
    protected override Line Story =>
        new("I need a basket of oranges for my juice!", "¡Necesito una canasta de naranjas para hacer jugo!");
    /// <summary>
    /// The dragging challenge comes last, so its number is also the count of rounds.
    /// </summary>
    protected override int RoundCount => DraggingChallenge;

    /// <summary>
    /// The number on the sign grows with the challenge: challenge 3 takes a round whose first
    /// quantity is 4.
    /// </summary>
    protected override bool Suits(Round round, int challenge) => round.Quantities[0].Count == challenge + 1;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        stage.OwnSubjects();
        stage.Line(3.3f);
        foreach (var round in stage.Rounds)
        {
            var words = Language == Language.Spanish ? "más de" : "more than";
            var sign = Cards.Blank(Hue.Green, 400, 108).With($"{words} {round.Lesson.Quantities[0].Count}");
            stage.Prop(sign, new Vector2(BasketPlace.X, 2.45f), parent: round.Group, order: -4).Pegged();
        }
        var basket = stage.DropZone(BasketPlace, stage.Furniture.DeepBasket, BasketSize);
        // The basket's front is a prop of its own at order 15, with the same place and size as the
        // basket, so that oranges can lie between the two.
        SpriteRenderer[] box =
        [
            stage.Prop(stage.Furniture.Tray(380, 270), BoxPlace, order: -5).Picture(),
            stage.Prop(stage.Furniture.DeepBasketFront, BasketPlace, BasketSize, order: 15).Picture(),
        ];
        // Basket and box start out invisible and fade in before the first question.
        Array.ForEach([basket.Picture(), .. box], picture => picture.Alpha = 0);
        var pink = stage
            .Prop(
                Controls.Button("pink tick", Palette.Pink, s => s.Line("M-20 2L-6 16L21-14", Ink.White, 12)),
                new Vector2(BoxPlace.X, 0.9f),
                size: 1.8f
            )
            .AsOption(new GP_Game_377InteractionManager());
        // The post hangs on the pink button and follows its fading.
        stage
            .Prop(stage.Furniture.Post(110), BoxPlace + Vector2.UnitY * 1.66f, parent: pink, order: -6)
            .Add(new FadesWith { Leader = pink.Picture() });
        var groups = stage.Each(round => new SceneObject("Oranges", stage.Play).Hidden());
        // ToArray creates the oranges once; a lazy query would add new props each time it was
        // read.
        var oranges = stage.Each(round =>
            Enumerable.Range(0, OrangesEach).Select(index => Orange(stage, round, index, groups[round.Index])).ToArray()
        );
        Vector2[] places = [.. Enumerable.Range(0, OrangesEach).Select(PlaceInBasket)];
        var game = stage.Controller(
            new GP_Game_377ChallengeController
            {
                pinkButton = pink,
                sparkle = Fx.Sparkle.At(BasketPlace),
                correctButtonAmount = stage.Each(Needed),
                opportunityObjs = groups,
                oppData = [.. oranges.Select(all => new OppData([.. all.Select(orange => orange.Picture())], places))],
                endGameFadeSprites = [basket.Picture(), .. box],
            }
        );
        stage.Reunites([stage.Furniture.Table(460, 150)], level: -3.5f, size: 4.6f);
        stage.Reunites([Refreshments.OrangeJuice], level: -2.1f, size: 2.6f);
        stage.Intro.After.Signal(game.SwitchToSecondMouthResolver);
        stage.Ending.Before.Signal(game.SwitchToFirstMouthResolver);
        foreach (var round in stage.Rounds)
        {
            // The same pink button is the right option in each round, and its target is where the
            // controller finds the basket.
            round.Offer(pink, round.Lesson.Right[0], isRight: true).Record.targetObjData =
            [
                new() { targetObject = basket },
            ];
            // The controller jumps to this time after a right answer.
            round.Data.challangeData.challangeAutoCompleteTime = round.Correct.Start;
        }

        // By position these are challenges 1, 2 and 3, so the order must match PressingChallenge
        // and DraggingChallenge.
        var (shown, pressed, filled) = (stage.Rounds[0], stage.Rounds[1], stage.Rounds[2]);
        shown.Question.Before.Signal(game.FadeInBasket).Signal(game.FadeInBox);
        // The timeline moves these oranges without telling the controller, which sets its own
        // count for the demonstration.
        foreach (var (index, orange) in oranges[0].Take(Needed(shown)).Index())
            shown.Question.After.Move(orange, places[index], 0.6, hop: 1.5f).Wait(0.6).Say(Patter.Count(index + 1));
        shown.Turns.Add(new Turn(Move.Tap(pink)));

        foreach (var (index, orange) in oranges[1].Take(Needed(pressed)).Index())
        {
            // Laid in the basket while building; Orange marks the same indices as inBasket, which
            // keeps their colliders off.
            orange.Position = places[index];
            pressed.Question.After.Play(orange, Motions.Hop).Say(Patter.Count(index + 1));
        }
        // The same steps go on three timelines, so the pink button pulses after the question as
        // well as with either prompt.
        Steps
            .Together([pressed.Question.After, pressed.Prompt.Speech.Clear(), pressed.FailedPrompt.Speech.Clear()])
            .Say(AlreadyEnough + PressPink)
            .Signal(game.PulsePinkButton);
        // The last orange is still loose, so pressing it counts as a wrong answer.
        pressed.Turns.Add(new Turn(Move.Tap(pink), Move.Tap(oranges[1][^1])));

        Steps.Together([filled.Question.After, filled.Prompt.After]).Say(FillBasket);
        filled.StillToDo = _ => filled.Lesson.Question + filled.Lesson.Hint + WhenDone;
        filled.FailedPrompt.Speech.Clear().Say(filled.Lesson.Reminder + FillBasket);
        // One drag for each orange needed, paired with a press on the pink button that comes too
        // early. With 5 needed that makes five turns, and the press alone is the sixth.
        filled.Turns.AddRange(
            oranges[2].Take(Needed(filled)).Select(orange => new Turn(Move.Drag(orange, basket), Move.Tap(pink)))
        );
        filled.Turns.Add(new Turn(Move.Tap(pink)));
    }

    /// <summary>
    /// Also feeds the controller's correctButtonAmount, so the oranges laid out here and HasEnough
    /// go by the same number.
    /// </summary>
    private static int Needed(StagedRound round) => (int)round.Lesson.Right[0].Value;

    /// <summary>
    /// Four lie in the lower row and two above. Index 0 is 1.47 left of the middle and index 3 as
    /// far right; indices 4 and 5 are 0.55 to either side.
    /// </summary>
    private static Vector2 PlaceInBasket(int index) =>
        BasketPlace
        + (index < 4 ? new Vector2((index - 1.5f) * 0.98f, 0.1f) : new Vector2((index - 4.5f) * 1.1f, 0.7f));

    private static SceneObject Orange(Stage stage, StagedRound round, int index, SceneObject parent)
    {
        // Two rows of three in the box, by remainder and whole division: index 5 falls in column 2
        // and row 1, so 1.28 right and 0.7 down.
        return stage
            .Prop(
                Pictures.Orange,
                BoxPlace + new Vector2((index % 3 - 1) * 1.28f, 0.6f - index / 3 * 1.3f),
                size: 1.2f,
                parent
            )
            .AsOption(
                new GP_Game_377InteractionManager
                {
                    optionType = GameCategory.DragDrop,
                    inBasket = round.Number < DraggingChallenge && index < Needed(round),
                }
            );
    }
}
