/*
 * Builds a burger stall where foods are dragged from shared trays onto a plate, layer by layer.
 * Build makes the trays once, then one burger for each round with its layers switched off, and
 * passes them to the controller. For a round, Offer ties foods to layers, Swipe adds the section
 * in which the gull takes a layer, and Serve brings the customer and has the finished burger
 * eaten. Offer and Swipe share the index in Swiped and rely on the same order of options, so Offer
 * must run first.
 */
using Game = Tembra.Games.Challenge.Game426.Game426_ChallengeController;

namespace Tembra.Games.Challenge.Game426;

/// <summary>
/// At the harbour's burger stall, the child builds each customer's order, and a gull steals one layer of every burger.
/// </summary>
public sealed class Game426Scene() : ChallengeScene(426, Setting.Harbour, new BurgerOrders())
{
    private const float LayerHeight = 0.36f;
    private const float HelpingSize = 1.9f;
    private const float PileSize = 1.25f;
    private const int ItemsInShortOrder = 4;
    private const double SwoopTime = 0.45;
    private const double EatTime = 0.7;

    /// <summary>The gull is still in view while it is talked about.</summary>
    private const double EscapeTime = 6;

    private static readonly Vector2 Counter = new(0, -1.5f);
    private static readonly Vector2 Plate = Counter + 0.26f * Vector2.UnitY;
    private static readonly Vector2 Sign = new(-3.5f, 1.6f);
    private static readonly Vector2 Customer = new(3.7f, -2.5f);

    /// <summary>Below the gear, which would hide it.</summary>
    private static readonly Vector2 Sky = new(9.5f, 2.4f);

    private static readonly Thing[] Customers =
    [
        Pictures.Seal,
        Pictures.Dog,
        Pictures.Penguin,
        Pictures.Cat,
        Pictures.Flamingo,
    ];

    /// <summary>By round, the place in the order of the layer that the gull takes.</summary>
    private static readonly int[] Swiped = [1, 0, 2, 3, 1];

    public override Sprite Icon => Pictures.Burger;
    protected override Line Story => new("The burger stand is open!", "¡Ya abrió el puesto de hamburguesas!");

    protected override void Build(Stage stage)
    {
        var rules = stage.Rules;
        rules.gameType = GameCategory.DragDrop;
        (rules.overrideCorrectIncorrectOptionCount, rules.totalCorrectOptionsInEachChallenge) = (
            false,
            ItemsInShortOrder
        );
        stage.NeverFadesOptions();
        stage.Key.RecordsThirdMistake = false;
        stage.HowToPlay = new("Drag each food onto the plate.", "Arrastra cada ingrediente al plato.");

        stage.Prop(StallArt.Counter, Counter, order: -8);
        stage.Ending.Before.Hide(stage.Prop(StallArt.Plate, Plate, order: -7));
        // An unseen drop area of 3.2 by 3 units that reaches from just below the counter's middle
        // to y = 1.4. It covers the growing burger, so a food need not be let go exactly on the
        // plate.
        var plate = new SceneObject("Above the plate", stage.Play) { Position = Counter + Vector2.UnitY * 1.4f };
        plate.Add(new BoxCollider { Size = new(3.2f, 3), TakesPointer = false });
        // The trays are made once and their foods offered again in each round, so a change to one
        // of these objects carries over to later rounds.
        var foods = Ingredient.All.Index().ToDictionary(food => food.Item, food => Tray(stage, food.Item, food.Index));

        // A complete burger with the last round's order. It takes index 0 of the controller's
        // options and is not hidden here, unlike the others, so the burger of round 0 has index 1.
        // The sparkles have one entry more than there are rounds as well, whereas the swiped
        // places have none for the sample.
        var sample = Burger(stage, stage.Rounds[^1].Lesson.Right).Burger;
        var burgers = stage.Each(round => Burger(stage, round.Lesson.Right));
        var game = stage.Controller(
            new Game
            {
                options = [sample, .. burgers.Select(made => made.Burger.Hidden())],
                sparkles = [.. Enumerable.Repeat(Fx.Sparkle.At(plate.Position), stage.Rounds.Count + 1)],
                socketAudio = Sounds.Drop,
                swipeItemNumber = Swiped,
                bun = foods[Ingredient.Bun],
                OrderImage = stage.Each(round => StallArt.Order(round.Lesson.Right)),
                OrderBoardImage =
                [
                    stage.Prop(Pictures.Burger, Sign, order: -9).Hidden(),
                    stage.Prop(StallArt.Sign, Sign, order: -10).Hidden(),
                ],
            }
        );
        stage.Intro.End = game.IntroFinished;
        // At the end each customer is there with a burger like the one that was ordered.
        foreach (var (round, customer) in stage.Rounds.Zip(Customers))
        {
            var place = new Vector2(stage.InRow(round, 2.05f), Counter.Y);
            var guest = stage
                .Prop(customer.Sprite.WithPivot(0.5f, 0.03f), place - new Vector2(0.4f, 0.4f), size: 1.7f, order: -9)
                .Hidden();
            // Built anew, because Serve has moved and faded the burger of the round. The layers
            // are children of the base, so scaling the base to 0.32 shrinks the whole burger.
            var burger = Burger(stage, round.Lesson.Right).Burger.Hidden();
            (burger.Position, burger.Scale) = (place + new Vector2(0.6f, 0.25f), new Vector2(0.32f));
            stage.Ending.Before.Enters(guest).Enters(burger);
        }

        foreach (var (round, (burger, layers)) in stage.Rounds.Zip(burgers))
        {
            // The plate starts with the bare base. The layers are switched off only here, after
            // the burgers are built, so the sample and the burgers of the ending keep theirs.
            Array.ForEach(layers, layer => layer.Active = false);
            Offer(round, foods, plate, layers);
            Swipe(stage, game, round, layers[Swiped[round.Index]]);
            Serve(stage, round, burger);
            round.StillToDo = _ => round.Lesson.Hint;
            round.Question.After.Signal(game.QuestionFinished);
            round.Question.End = game.PauseTimeline;
        }
        // Must follow the loop, since Offer fills the turns. The hand shows the first right move
        // of the first round.
        rules.tutorialHandObject = DemoHand.Repeating(stage.Rounds[0].Turns[0].Right);
    }

    private static SceneObject Tray(Stage stage, Ingredient food, int place)
    {
        // Place 3 is in the middle: place 0 lies at x = -4.38 and place 6 at 4.38.
        var at = new Vector2(1.46f * (place - 3), -2.95f);
        stage.Prop(StallArt.Tray, at, order: -6);
        // A picture of its own that stays on the tray, so the pile does not vanish when the
        // helping is dragged away.
        stage.Prop(food.Picture, at - Vector2.UnitY * 0.2f, PileSize, order: -5);
        var helping = stage.Prop(food.Picture, at, HelpingSize).Unseen();
        helping.Add(new BoxCollider { Size = new(Scenery.SmallestTarget) });
        return helping.AsOption(
            new Game_426_InteractionManager
            {
                foodItemSprite = helping.Picture(),
                topOfPile = stage.Prop(food.Picture, at + Vector2.UnitY * 0.1f, PileSize, helping),
            }
        );
    }

    /// <summary>
    /// Stacks the order from bottom to top on a new base. Layers are parented to the base, so
    /// moving, scaling or hiding it takes them along. The returned layers keep the order's
    /// sequence, which Offer and Swipe depend on.
    /// </summary>
    private static (SceneObject Burger, SceneObject[] Layers) Burger(Stage stage, IReadOnlyList<Choice> order)
    {
        // The first layer sits 0.36 above this base and the third 1.08. The drawing order rises
        // with the place, so an upper layer covers the one below.
        var burger = stage.Prop(Ingredient.Base, Plate + Vector2.UnitY * 0.22f);
        return (
            burger,
            [
                .. order.Select(
                    (layer, place) =>
                        stage.Prop(
                            layer.Picture,
                            burger.Position + Vector2.UnitY * LayerHeight * (place + 1),
                            parent: burger,
                            order: place + 1
                        )
                ),
            ]
        );
    }

    /// <summary>The order's foods, with the stolen one twice, and after them those that it does not ask for.</summary>
    private static void Offer(
        StagedRound round,
        Dictionary<Ingredient, SceneObject> foods,
        SceneObject plate,
        SceneObject[] layers
    )
    {
        var wanted = round
            .Lesson.Right.Zip(layers, (choice, layer) => (Choice: choice, Layer: (SceneObject?)layer))
            .ToList();
        // The second copy shares the layer of the first, so the stolen food can be put back in the
        // same spot. With place 1, an order of A, B, C, D becomes A, B, B, C, D.
        wanted.Insert(Swiped[round.Index], wanted[Swiped[round.Index]]);
        // One wrong move serves all turns of the round, so the lesson needs at least one wrong
        // food.
        var mistake = Move.Drag(foods[(Ingredient)round.Lesson.Wrong[0].Value], plate);
        // Foods that were not ordered have no layer to show and therefore come with null.
        foreach (
            var (choice, layer) in wanted.Concat(round.Lesson.Wrong.Select(choice => (choice, (SceneObject?)null)))
        )
        {
            var option = round.Offer(foods[(Ingredient)choice.Value], choice, isRight: true);
            option.DropsOn([plate], plate, layer, round.FailedPrompt);
            option.Data.isCorrect = false;
            // Only ordered foods make a turn. An order of four gives five turns, as the stolen
            // layer has to be put on twice.
            if (layer is not null)
                round.Turns.Add(new Turn(Move.Drag(option.Object, plate), mistake));
        }
    }

    /// <summary>
    /// The gull flies by itself, so that it gets away with its prize whatever interrupts the section.
    /// </summary>
    private static void Swipe(Stage stage, Game game, StagedRound round, SceneObject layer)
    {
        // Offer put the stolen food in twice from this place on, so this is the first of the two.
        // Setting its time below links the theft to that first helping and leaves the second free
        // to restore the layer.
        var option = round.Options[Swiped[round.Index]];
        var food = ((Ingredient)option.Choice.Value).The;
        // The gull carries a copy. The layer itself stays with the burger, merely hidden, because
        // the second helping needs it again. The copy lies exactly where the layer was, so the
        // exchange is not noticed.
        var prize = stage.Prop(option.Choice.Picture, layer.Position, order: 29).Hidden();
        var gull = stage.Prop(Creatures.Gull, Sky, order: 30).Hidden();
        var theft = round.Section("the gull steals a layer", played => played.PromptFinished);
        option.Data.interactionTimeOnTimeline = theft.Start;
        theft
            .Before.Hide(layer)
            .Signal(() => game.EnableFoodItem(prize))
            .Show(gull)
            .Sound(Sounds.Whoosh)
            .Signal(Swoop)
            .Wait(SwoopTime);
        // The section has waited as long as the swoop takes, so the line starts when the gull
        // reaches the burger.
        theft.Speech.Say(
            new Line($"The seagull took {food.English}!", $"¡La gaviota se llevó {food.Spanish}!")
                + new Line("Put on some more.", "Pon un poco más.")
        );

        void Swoop() =>
            gull.ArcTo(prize.Position + new Vector2(0.1f, 0.65f), -1, SwoopTime)
                .Then(() =>
                {
                    // The prize must become the gull's child before the flight back starts, or it
                    // would stay behind. It also disappears with the gull when that is switched
                    // off at the end.
                    prize.Reparent(gull);
                    gull.Picture().FlipX = true;
                    gull.ArcTo(Sky, -1, EscapeTime).Then(() => gull.Active = false);
                });
    }

    private static void Serve(Stage stage, StagedRound round, SceneObject burger)
    {
        var customer = stage
            .Prop(Customers[round.Index].Sprite.WithPivot(0.5f, 0.03f), Customer, size: 2.9f, round.Group, order: -9)
            .Animated(Motions.Breathe, Motions.Hop, Motions.PopIn);
        // The customer pops in and the bell rings before the question is asked, so the order has
        // someone to come from.
        round.Question.Before.Trigger(customer, Motions.PopIn.Name).Sound(Sounds.Bell);
        // The burger hops from the plate to x = 2.5, just short of the customer at 3.7. The first
        // wait lets it land before the munching; the fade and the customer's hop then run together
        // during the second, 1.4 seconds in all.
        round
            .Solved.After.Move(burger, burger.Position + Vector2.UnitX * 2.5f, EatTime, hop: 0.6f)
            .Wait(EatTime)
            .Sound(Sounds.Munch)
            .Fade(burger, 0, EatTime)
            .Trigger(customer, Motions.Hop.Name)
            .Effect(Fx.Hearts, Customer + Vector2.UnitY * 2)
            .Wait(EatTime);
    }
}
