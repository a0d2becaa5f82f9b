/*
 * Stages a graphing game in which food is dragged into two rows until they match the votes,
 * followed by a free choice of a favourite. Build makes the graph, the tray, the cells and the
 * plates and hands them to the controller, which then owns the counts and the pictures. Write
 * scripts each round's speech, celebration and model moves. AskForFavourite adds the vote between
 * the rounds and the ending, and pauses the timeline there until the controller resumes it.
 * Throughout, index 0 is the top row and index 1 the bottom row.
 */
using Tembra.Games.Sets.Graphs;
using static Tembra.Games.Challenge.Game348.Game_348_InteractionManager;

namespace Tembra.Games.Challenge.Game348;

/// <summary>
/// In the forest, the child graphs the friends' votes for picnic food, and at last picks a favourite too.
/// </summary>
public sealed class Game348Scene() : ChallengeScene(348, Setting.MagicalForest, new MakingGraphs(level: 2))
{
    private const float FoodSize = 1.15f;
    private const float ButtonSize = 1.7f;
    private const float PlateSize = 3;
    /// <summary>
    /// Shared by the plates' flight, the wait after it and the basket's last move, so these stay in
    /// step.
    /// </summary>
    private const double PackingTime = 0.6;
    private static readonly Vector2 Tray = new(-0.9f, -2.7f);
    private static readonly Vector2 Button = new(3.6f, -2.7f);
    private static readonly Vector2 BasketPlace = new(0, -0.9f);

    /// <summary>Where the basket waits once everything is packed.</summary>
    private static readonly Vector2 Lawn = new(0, -3.3f);

    /// <summary>None of them has been in a graph, so none is in the basket yet.</summary>
    private static readonly Thing[] Favourites = [Pictures.Watermelon, Pictures.Pizza, Pictures.Grapes];
    private static readonly Line FillGraph = new(
        "Put one picture in the graph for each friend.",
        "Pon un dibujo en la gráfica por cada amigo."
    );
    private static readonly Line CountRows = new("Count the pictures in each row.", "Cuenta los dibujos de cada fila.");
    private static readonly Line TakeOff = new(
        "If there are too many, drag one off.",
        "Si sobran, arrastra uno afuera."
    );
    private static readonly Line AskFavourite = new(
        "Now you vote! Tap the food that you like best.",
        "¡Ahora elige tú! Toca la comida que más te gusta."
    );
    private static readonly Line GoodChoice = new("Yummy! Let's take that too.", "¡Qué rico! Llevemos eso también.");

    public override Sprite Icon => Pictures.Basket;
    protected override Line Story => new("What should we take to our picnic?", "¿Qué llevamos a nuestro día de campo?");

    protected override void Build(Stage stage)
    {
        var graph = new VoteGraph(stage);
        graph.Board.Picture().Alpha = 1;
        // What is let go between its posts is not on it.
        var (row, rows) = (graph.Rows[0].Require<BoxCollider>().Size, graph.Rows.Length);
        // One box spans all rows: two rows of height h give a box 2h high. The controller tests
        // dropped food against it, and it ignores the pointer so that it cannot take touches meant
        // for the food on it.
        graph.Board.Add(new BoxCollider { Size = row * new Vector2(1, rows), TakesPointer = false });
        var tray = stage.Prop(stage.Furniture.Tray(420, 150), Tray, order: -7);

        var proxy = stage.Prop(Pictures.Apple, Tray, FoodSize, order: 50).Touchable();
        proxy.Picture().Enabled = proxy.Require<Collider>().TakesPointer = false;
        // The controller's flights require this component.
        proxy.Add(new TransformAnimation());

        var button = AsButton(stage, stage.GreenPicture(Button, ButtonSize).OnPlate().Unseen());
        // Parent of the plates and the basket, so that hiding or showing it acts on the whole vote
        // at once.
        var table = new SceneObject("Favourites").Hidden();
        // The order inside these arrays carries meaning: the first tray food belongs to the top
        // row, and cells fill from the first on. The apples are only placeholders until
        // StartPoofAnim sets the round's pictures.
        var game = stage.Controller(
            new Game_348_ChallengeControllerOverride
            {
                interactObjects =
                [
                    Food(stage, Tray - 1.2f * Vector2.UnitX, InteractionType.DragableObject1),
                    Food(stage, Tray + 1.2f * Vector2.UnitX, InteractionType.DragableObject2),
                ],
                graphObjects = graph.Labels(stage.Rounds[0]),
                optionObject = stage.Each(GraphOf),
                rowObjects1 =
                [
                    .. graph.Places[0].Select(cell => Food(stage, cell.Position, InteractionType.OptionObject1)),
                ],
                rowObjects2 =
                [
                    .. graph.Places[1].Select(cell => Food(stage, cell.Position, InteractionType.OptionObject2)),
                ],
                endSequenceOptions =
                [
                    .. Favourites.Zip(
                        Layout.Row(-2.2f).Places(Favourites.Length, 0),
                        (food, at) => AsButton(stage, stage.Prop(Holders.Plate.With(food), at, PlateSize, table))
                    ),
                ],
                graphBox = graph.Board,
                objectToDrag = proxy,
                foodInGraph = Sounds.Drop,
                foodBackToTray = Sounds.SlideDown,
                foodPickUp = Sounds.PickUp,
            }
        );

        // Counts change when food lands, not when it is let go, so the button stays dim through
        // the first flight.
        button.DimUntil(() => game.row1Count + game.row2Count > 0);
        stage.OwnSubjects();
        // The button is faded in by the FadeInButton signal in each round's script instead.
        stage.Effects.shouldOptionsFadeInOnStart = false;
        stage.HowToPlay = Patter.PressGreen;
        foreach (var round in stage.Rounds)
        {
            // This fades the tray itself, while the controller fades the food that lies on it.
            round.Question.Before.Fade(tray, 1);
            Write(round, game, graph, button);
            round.Correct.Before.Fade(tray, 0);
        }
        AskForFavourite(stage, game, table);
    }

    /// <summary>
    /// Every list keeps the order of the lesson's quantities, which makes the position of a
    /// quantity its row. The last value is the time that the controller jumps to when the prompt is
    /// repeated.
    /// </summary>
    private static OptionObject GraphOf(StagedRound round) =>
        new(
            [.. round.Lesson.Quantities.Select(votes => ((Sprite)votes.Thing).Fitted(FoodSize, FoodSize))],
            [.. round.Lesson.Quantities.Select(VoteGraph.LabelOf)],
            [.. round.Lesson.Quantities.Select(votes => votes.Count)],
            round.Prompt.Start
        );

    /// <summary>
    /// Makes an unseen picture with a separate grip as its child. The grip takes the touches and
    /// can be switched off on its own, which keeps empty cells from being picked up. Its box has
    /// the size of the smallest target, whatever the picture's size.
    /// </summary>
    private static SceneObject Food(Stage stage, Vector2 at, InteractionType kind)
    {
        var food = stage.Prop(Pictures.Apple, at, FoodSize).Unseen();
        var grip = new SceneObject(Grip, food);
        grip.Add(new BoxCollider { Size = new(Scenery.SmallestTarget) });
        grip.Add(new Game_348_InteractionManager { objIntType = kind });
        return food;
    }

    private static SceneObject AsButton(Stage stage, SceneObject thing)
    {
        // The controller finds this star by its name and shows it on a choice or a right answer,
        // so the name must stay.
        stage
            .Prop(Marks.Star(thing.Picture().LocalBounds.Size), thing.Position, parent: thing, order: 2)
            .Named(nameof(OptionPart.Mark))
            .Hidden();
        return thing.AsOption(new Game_348_InteractionManager { objIntType = InteractionType.SubmitButton });
    }

    private static void Write(
        StagedRound round,
        Game_348_ChallengeControllerOverride game,
        VoteGraph graph,
        SceneObject button
    )
    {
        var votes = round.Lesson.Quantities;
        var poll = Line.Join(votes.Select(MakingGraphs.Chose));
        // The button is always offered as right, because the controller's IsSolved judges the
        // graph by its counts.
        round.Offer(button, round.Lesson.Right[0], isRight: true);
        round.Question.Before.Wait(0.5).Signal(game.FadeInButton);
        // The question and the repeated prompt get the same words, so a repeat names all the votes
        // again.
        Steps.Together([round.Question.Speech, round.Prompt.Speech]).Clear().Say(poll + FillGraph);
        round.FailedPrompt.Speech.Clear().Say(CountRows + poll + TakeOff);

        // With votes of 4 and 2, the first four cells of the top row hop in turn. Those are the
        // filled ones, since a row fills from its first cell.
        var winners = votes[0].Count > votes[1].Count ? game.rowObjects1 : game.rowObjects2;
        foreach (var cell in winners.Take(votes.Max(row => row.Count)))
            round.Correct.After.Play(cell, Motions.Hop).Sound(Sounds.Hop).Wait(0.2);

        // Adds one drag for each vote. A turn added to an empty list has no tap beside it, as the
        // button is still dim while the graph is empty.
        foreach (var (row, food) in game.interactObjects.Index())
            for (var vote = 0; vote < votes[row].Count; vote++)
                round.Turns.Add(
                    new Turn(
                        Move.Drag(food.Part(Grip), graph.Rows[row]),
                        round.Turns.Count == 0 ? null : Move.Tap(button)
                    )
                );
        // Once every vote is in its row, the button is all that remains.
        round.Turns.Add(new Turn(Move.Tap(button)));
    }

    /// <summary>The picnic basket, with what most friends have chosen in each round.</summary>
    private static SceneObject PackedBasket(Stage stage, SceneObject table)
    {
        var wicker = Setting.Meadow.Furniture;
        var basket = stage.Standing(wicker.DeepBasket, BasketPlace, size: 3, table, order: -4);
        // The front is drawn at -2 and the back at -4, which leaves -3 for food that seems to
        // stand inside.
        stage.Prop(wicker.DeepBasketFront.OnItsFeet(), BasketPlace, size: 3, basket, order: -2);
        // A food that wins in several rounds is packed once.
        var winners = stage
            .Rounds.Select(round => round.Lesson.Quantities.MaxBy(votes => votes.Count)!.Thing)
            .Distinct()
            .ToArray();
        // Spreads the food evenly about the middle, every second one a little lower: three foods
        // stand at x offsets -0.5, 0 and 0.5, with heights 1.5, 1.35 and 1.5.
        foreach (var (place, food) in winners.Index())
            stage.Prop(
                food,
                basket.Position + new Vector2(0.5f * (place - (winners.Length - 1) / 2f), 1.5f - 0.15f * (place % 2)),
                size: 0.85f,
                basket,
                order: -3
            );
        return basket.Hidden();
    }

    private static void AskForFavourite(Stage stage, Game_348_ChallengeControllerOverride game, SceneObject table)
    {
        var vote = stage.Encore = stage.Script.Section("the child's own vote");
        vote.Before.Hide(stage.Play).Show(table).Play(table, Motions.PopIn);
        // Input has to open before the pause, because only the child's tap, through
        // ChooseEndOption, sets the timeline going again.
        vote.Speech.Say(AskFavourite).Signal(game.AcceptOptionInput).Signal(game.PauseTimeline).Wait(0.2);
        var chosen = stage.Script.Section("the child's choice");
        var basket = PackedBasket(stage, table);
        chosen.Speech.Show(basket).Sound(Sounds.Munch).Say(GoodChoice);
        // The script cannot know the choice beforehand, so it moves all plates. Those not chosen
        // have been faded out by the controller.
        foreach (var plate in game.endSequenceOptions)
            chosen.After.Move(plate, BasketPlace + Vector2.UnitY, PackingTime, hop: 1).Fade(plate, 0, PackingTime);
        chosen.After.Wait(PackingTime);
        foreach (var (food, plate) in Favourites.Zip(game.endSequenceOptions))
        {
            var packed = stage.Prop(food, BasketPlace + new Vector2(0, 1.85f), size: 0.9f, basket, order: -3).Hidden();
            // Runs when the plate has landed and reads its star, so only the chosen food appears
            // in the basket. With the star on the pizza, the watermelon and the grapes stay
            // hidden.
            chosen.After.Signal(() => packed.Active = plate.Part(OptionPart.Mark).Active, $"pack the {food}");
        }
        stage.Ending.Before.Show(basket).Move(basket, Lawn, PackingTime, hop: 0.5f);
        // Links the sections in playing order: the vote, the choice, then the ending.
        vote.Then(chosen).Then(stage.Ending);
        foreach (var plate in game.endSequenceOptions)
        {
            plate.Tag = FocusTags.ExtraOptionsOS;
            stage.Ending.Before.Fade(plate, 0);
        }
        // Any plate would do, as no favourite is wrong. The condition holds the tap back until the
        // vote accepts input.
        stage.Key.Ending.Add(
            new Turn(Move.Tap(game.endSequenceOptions[0])) { When = () => StaticGameValues.CanClickGameOptions }
        );
    }
}
