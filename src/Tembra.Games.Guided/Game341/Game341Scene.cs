/*
 * Sets up a counting game in which fish are dragged into a basket and a green button confirms the
 * amount. LayOut gives every round its own group of basket and fish, and the controller switches
 * these groups on and off by challenge. WriteRound stores the times of the spoken corrections
 * where the controller looks for them, and lists the moves of a round. The first round is also
 * played as a demonstration, with likenesses in place of the fish. For the ending, Packed rebuilds
 * each round's basket in small.
 */
namespace Tembra.Games.Guided.Game341;

/// <summary>
/// At the harbour, the child counts fish into a basket for the market, and presses green when there are enough.
/// </summary>
public sealed class Game341Scene()
    : GuidedScene(341, Setting.Harbour.Without("sailboat"), new CountOutToNumeral(level: 2, CaughtFish))
{
    /// <summary>
    /// The clips run from 1 to Catch - 1, so no round may ask for more than six. That also leaves
    /// at least one fish over to be dropped as one too many.
    /// </summary>
    private const int Catch = 7;
    private const int InBottomRow = 4;
    private const float FishSize = 1.25f;
    private const float Step = 1.45f;

    /// <summary>In Spanish it has another name than a fish in the sea.</summary>
    private static readonly Thing CaughtFish = new(Topic.Food, "fish/fish", "el pescado", Pictures.Fish.Sprite);

    private static readonly Vector2 Middle = new(0, -0.3f);
    private static readonly Line DragThem = new("Drag them into the basket.", "Arrástralos a la canasta.");
    private static readonly Line TooFew = new("That is not enough yet.", "Todavía no son suficientes.");
    private static readonly Line TooMany = new("That is one too many.", "Con ese sobra uno.");

    public override Sprite Icon => Pictures.Fish;
    protected override Line Story =>
        new("Let's pack fish for the market!", "¡Hay que empacar pescados para el mercado!");

    protected override void Build(Stage stage)
    {
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.HowToPlay = DragThem + Patter.PressGreen;
        stage.Subjects(new() { On = Cards.Blank(Hue.Blue), Area = Bounds.Around(new(0, 2.4f), new(2)) });
        var green = stage.GreenButton();
        // The game as a whole is set to dragging, so the green button gets its own option type to
        // be chosen by a tap.
        green.Add(new GP_Game_341InteractionManager { optionType = GameCategory.OptionSelection });
        var game = stage.Controller(
            new GP_Game_341ChallengeController
            {
                greenButton = green,
                sparkle = Fx.Sparkle.At(Middle),
                countAudios = [.. Enumerable.Range(1, Catch - 1).Select(count => stage.Clip(Patter.Count(count)))],
                correctButtonAmount = stage.Each(AmountOf),
                opportunityObjs = stage.Each(round => LayOut(stage, round)),
            }
        );

        // An empty basket cannot invite a press; the button lights up with the first fish.
        green.DimUntil(() => game.CurrentButtonCount > 0);
        stage.Intro.After.Signal(game.SwitchToSecondMouthResolver);
        stage.Ending.Before.Signal(game.SwitchToFirstMouthResolver);
        stage.Every(round => round.Question.Before).Signal(game.FadeInBasket);
        stage.Every(round => round.Skip.Before).Signal(game.FadeSurplus);
        foreach (var round in stage.Rounds)
            WriteRound(stage, game, round);
        WriteDemonstration(stage, game, stage.Rounds[0]);
        foreach (var round in stage.Rounds)
            stage.Ending.Before.Show(Packed(stage, round).Hidden());

        // Index 1 is challenge 2, the controller's PulsingChallenge, and the two must stay in
        // step. The controller jumps to this section's start when the basket has just been filled.
        var pressGreen = stage.Rounds[1].Section("the basket is full", flow => flow.PromptFinished);
        pressGreen.Speech.Say(Patter.PressGreen);
        game.opp2PromptTime = pressGreen.Start;
    }

    private static int AmountOf(StagedRound round) => round.Lesson.Quantities[0].Count;

    private static SceneObject LayOut(Stage stage, StagedRound round)
    {
        var things = new SceneObject("Basket and fish", stage.Play).Hidden();
        var basket = Basket(stage, things).Touchable();
        // The basket needs its collider because a released fish tests whether it lies inside, but
        // the collider must not catch the pointer meant for the fish.
        basket.Require<Collider>().TakesPointer = false;
        for (var place = 0; place < Catch; place++)
        {
            var landing = new SceneObject("Landing point", things) { Position = PlaceInBasket(place) };
            var fish = stage
                .Prop(Pictures.Fish, new Vector2(Step * (place - Catch / 2), -3.2f), FishSize, things)
                .AsOption(new GP_Game_341InteractionManager());
            // Every fish is right, since the number counts and not which ones are taken. Each has
            // a landing point of its own, so two fish never settle on the same spot, in whatever
            // order they come.
            round.Offer(fish, round.Lesson.Right[0], isRight: true).Record.targetObjData =
            [
                new() { targetObject = basket, spriteObject = landing },
            ];
        }
        return things;
    }

    private static SceneObject Basket(Stage stage, SceneObject parent)
    {
        var basket = stage.Prop(stage.Furniture.Basket(530, 236), Middle, parent: parent, order: -5);
        stage
            .Prop(stage.Furniture.Handle(420), Middle + new Vector2(0, 1.42f), parent: basket, order: -12)
            .Add(new FadesWith { Leader = basket.Picture() });
        return basket;
    }

    /// <summary>A basket as the child has filled it, for the market: two behind, and three before them.</summary>
    private static SceneObject Packed(Stage stage, StagedRound round)
    {
        // Filled at full size around Middle, and moved and shrunk only afterwards, so that the
        // fish go along as its children.
        var basket = Basket(stage, stage.Backdrop);
        for (var place = 0; place < AmountOf(round); place++)
            stage.Prop(Pictures.Fish, PlaceInBasket(place), FishSize, basket);
        // Rounds 0 and 1 stand behind at columns -0.5 and 0.5. Rounds 2, 3 and 4 stand in front at
        // -1, 0 and 1, which puts round 4 at x = 3.05.
        var (column, level) = round.Index < 2 ? (round.Index - 0.5f, -1.3f) : (round.Index - 3, -3.5f);
        (basket.Position, basket.Scale) = (new Vector2(3.05f * column, level), new Vector2(0.45f));
        return basket;
    }

    /// <summary>
    /// Places 0 to 3 form the lower row, from -1.5 to 1.5 steps, and places 4 to 6 the upper one,
    /// from -1 to 1. Place 0 comes out at (-2.175, -0.88).
    /// </summary>
    private static Vector2 PlaceInBasket(int place) =>
        Middle + Step * (place < InBottomRow ? new Vector2(place - 1.5f, -0.4f) : new Vector2(place - 5, 0.4f));

    private static void WriteRound(Stage stage, GP_Game_341ChallengeController game, StagedRound round)
    {
        var surplus = round.Correction(TooMany);
        surplus.After.Signal(game.AcceptInputAndCheckgreenButton);
        var times = round.Data.challangeData;
        // These three match the cases of the controller's FeedbackTime: right, too few, and one
        // too many.
        times.challangeAutoCompleteTime = round.Correct.Start;
        times.challangeFailedPromptTime = round.Correction(TooFew).Start;
        times.challengeSpecialAnimTime = surplus.Start;

        var press = Move.Tap(game.greenButton);
        // Each turn pairs the right move with a wrong one. For three fish: drag the first, drag
        // the second or press too early, drag the third or press too early. The first turn has no
        // wrong move, because green is still dim. The first round skips the dragging, as its
        // demonstration fills the basket.
        if (round.Number > 1)
            round.Turns.AddRange(
                round
                    .Options.Take(AmountOf(round))
                    .Select((fish, index) => new Turn(IntoBasket(fish), index == 0 ? null : press))
            );
        round.Turns.Add(new Turn(press, IntoBasket(round.Options[^1])));
    }

    /// <summary>
    /// Likenesses fill the basket, since the controller fades every fish that the child has not put there.
    /// </summary>
    private static void WriteDemonstration(Stage stage, GP_Game_341ChallengeController game, StagedRound round)
    {
        foreach (var (index, fish) in round.Options.Take(AmountOf(round)).Index())
        {
            var landing = fish.Record.targetObjData[0].spriteObject!.Position;
            var likeness = stage.Prop(Pictures.Fish, landing, FishSize, round.Group).Hidden();
            // The real fish vanishes just as its likeness appears on the landing point, and the
            // count rises by hand because the fish itself is never marked as in the basket.
            round
                .Question.After.Demonstrate(Move.Drag(fish.Object, landing))
                .Fade(fish.Object, 0, seconds: 0.1)
                .Show(likeness)
                .Signal(() => game.CurrentButtonCount++, "the basket counts it")
                .Say(Patter.Count(index + 1));
            round.Correct.After.Fade(likeness, 0);
        }
    }

    private static Move IntoBasket(StagedOption fish) => Move.Drag(fish.Object, Middle);
}
