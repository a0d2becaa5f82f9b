/*
 * Builds three rounds in which faces are dragged into a graph of two rows. Build sets up the
 * graph, hands it to the controller and scripts the rounds in order: the game fills both rows of
 * the first through ShowsRow, fills the top row of the second and leaves the bottom one to the
 * child, and WriteLastRound leaves both rows of the third. AsksForRow writes the spoken request
 * and the correction for one row, and Leaves adds the faces to drag.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Children;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.Graphs;
using static Tembra.Games.Guided.Game348.GP_Game_348_ChallangeController;

namespace Tembra.Games.Guided.Game348;

/// <summary>
/// In the forest, friends vote for their picnic food, and the child drags a face into the graph for each vote.
/// </summary>
public sealed class Game348Scene() : GuidedScene(348, Setting.MagicalForest, new MakingGraphs(level: 1))
{
    /// <summary>
    /// Row numbers, used for the quantities of a lesson and for the rows and places of the graph.
    /// Leaves finds the other row as 1 - row, so the two must stay 0 and 1.
    /// </summary>
    private const int Top = 0;
    private const int Bottom = 1;
    private const float Lawn = -2.4f;
    private const double LandingTime = 0.5;
    private const float FaceStep = 1.7f;

    /// <summary>No wider than a place of the graph, even with hair in bunches.</summary>
    private const float FaceSize = 1.3f;

    /// <summary>By round: the food of the top row, and the votes of both rows.</summary>
    private static readonly (Thing Food, int Top, int Bottom)[] Polls =
    [
        (Pictures.Apple, 1, 3),
        (Pictures.Carrot, FirstRowDrops, 3),
        (Pictures.Pear, 4, FirstRowDrops),
    ];
    private static readonly Line DragFaces = new(
        "Drag their faces into the row with that food.",
        "Arrastra sus caras a la fila de esa comida."
    );
    private static readonly Line OtherRow = new("That is the other row.", "Esa es la otra fila.");
    private static readonly Line RowIsFull = new("That row is done!", "¡Esa fila ya está lista!");

    private static readonly Sprite Blanket = Drawn.Sprite(
        "blanket for the friends' picnic",
        s => s.Blanket(0, 0, 760, 190, Paints.Cherry)
    );

    public override Sprite Icon => Pictures.HappyFace;
    protected override Line Story => new("What should we take to our picnic?", "¿Qué llevamos a nuestro día de campo?");
    protected override int RoundCount => Polls.Length;

    /// <summary>
    /// Accepts a round only if its top food and both counts equal the poll of that challenge, which
    /// counts from 1. Challenge 1 needs one vote for apples above three votes for the bottom food,
    /// and that second food is not checked.
    /// </summary>
    protected override bool Suits(Round round, int challenge) =>
        (round.Quantities[Top].Thing, round.Quantities[Top].Count, round.Quantities[Bottom].Count)
        == Polls[challenge - 1];

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        var graph = new VoteGraph(stage);
        var wrist = new SceneObject("Wrist", stage.Play) { Position = graph.Places[Bottom][0].Position };
        var hand = stage.Prop(Controls.PointingHand, wrist.Position, parent: wrist, order: 30).Unseen().Hidden();
        hand.Add(new Animator { States = new AnimationSet().OnTrigger("StartPointing", Motions.Bounce) });
        var game = stage.Controller(
            new GP_Game_348_ChallangeController
            {
                graph = graph.Board,
                tempObj = wrist,
                qaroHand = hand,
                handPoof1 = Fx.Poof.CreateHidden().Owner,
                handPoof2 = Fx.Poof.CreateHidden().Owner,
                sparkleBox1 = Fx.Sparkle.At(graph.Rows[Top].Position),
                sparkleBox2 = Fx.Sparkle.At(graph.Rows[Bottom].Position),
                opp1GraphDataContainer = graph.Labels(stage.Rounds[0]),
                opp2GraphDataContainer = graph.Labels(stage.Rounds[1], stage.Rounds[1].Group),
                opp3QuestionSprite = [.. Rounds[2].Quantities.Select(VoteGraph.LabelOf)],
            }
        );
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.OwnSubjects();
        stage.Prop(stage.Furniture.Tray(830, 150), new Vector2(0, Lawn), order: -8);
        // Empties the question speech of the rounds before any line is written. Done later, it
        // would also wipe the line that opens the shared round below.
        stage.Every(round => round.Question.Speech).Clear();

        var (shown, shared, alone) = (stage.Rounds[0], stage.Rounds[1], stage.Rounds[2]);
        ShowsRow(stage, graph, shown, Top, isLast: false);
        ShowsRow(stage, graph, shown, Bottom, isLast: true);

        shared.Question.Speech.Say(Patter.Together);
        ShowsRow(stage, graph, shared, Top, isLast: false);
        stage.AnnouncesTurn = false;
        shared.Question.After.Say(Patter.YourTurn);
        var helped = AsksForRow(shared, Bottom, shared.Question.After, shared.Prompt);
        Leaves(stage, graph, shared, Votes(shared, Bottom).Select(_ => Bottom), graph.Places[Bottom], helped);

        WriteLastRound(stage, game, graph, alone);
        HavePicnic(stage);
    }

    /// <summary>The foods that won are laid out on a blanket when the game ends.</summary>
    private static void HavePicnic(Stage stage)
    {
        var blanket = stage.Prop(Blanket, new Vector2(0, Lawn - 0.5f), parent: new SceneObject("Picnic"), order: -9);
        stage.Ending.Before.Show(blanket.Hidden());
        // MaxBy takes the food with more votes, such as the bottom one in round 1 with 3 against
        // 1. On a tie it takes the one that comes first in the list.
        stage.Reunites(
            round => round.Lesson.Quantities.MaxBy(votes => votes.Count)!.Thing.Sprite,
            level: Lawn - 0.6f,
            step: 2.2f,
            size: 1.6f
        );
    }

    /// <summary>
    /// Counts from 0 to one less than the row's votes, so each number also serves as the index of a
    /// place in that row. A row without votes yields nothing.
    /// </summary>
    private static IEnumerable<int> Votes(StagedRound round, int row) =>
        Enumerable.Range(0, round.Lesson.Quantities[row].Count);

    private static Line Poll(StagedRound round, int row) => MakingGraphs.Chose(round.Lesson.Quantities[row]);

    private static void WriteLastRound(
        Stage stage,
        GP_Game_348_ChallangeController game,
        VoteGraph graph,
        StagedRound round
    )
    {
        var before = AsksForRow(round, Bottom, round.Question.After, round.Prompt);
        var change = round.Section("the first row is full");
        change.Speech.Say(RowIsFull);
        change.End = game.NewPrompt;
        // The question steps go into a throwaway object, because the top row is requested through
        // the failed prompt alone. The section returned is the correction for this second half.
        var after = AsksForRow(round, Top, new Steps(), round.FailedPrompt);
        Leaves(
            stage,
            graph,
            round,
            Votes(round, Bottom).Select(_ => Bottom).Concat(Votes(round, Top).Select(_ => Top)),
            [.. graph.Places[Bottom].Take(FirstRowDrops), .. graph.Places[Top]],
            before
        );
        // Has to follow Leaves, which fills the round's options. Each face gets the start of the
        // top row's correction here, beside that of the bottom row, which Leaves has stored in its
        // targets.
        foreach (var face in round.Options.Select(option => option.Data))
            (face.overrideQuestionTimeOnTimeline, face.overrideSkipTimeOnTimeline) = (round.Correct.Start, after.Start);
        // The starts of the notice and of the bottom row's correction travel on the first two
        // faces alone, so the round needs at least two options.
        round.Options[0].Data.overrideAutoCompleteTimeOnTimeline = change.Start;
        round.Options[1].Data.overrideAutoCompleteTimeOnTimeline = before.Start;
    }

    /// <summary>The game fills a row itself. The signal that ends the question makes a round's last drop.</summary>
    private static void ShowsRow(Stage stage, VoteGraph graph, StagedRound round, int row, bool isLast)
    {
        var steps = round.Question.After.Say(Poll(round, row));
        foreach (var vote in Votes(round, row))
        {
            var place = graph.Places[row][vote];
            var face = Face(stage, graph, round);
            face.Record.targetObjData = [new() { targetObject = place, isCorrectTarget = true }];
            steps.Demonstrate(Move.Drag(face.Object, place));
            // With three votes in the closing row, votes 0 and 1 raise the signal and vote 2
            // leaves it to the end of the question. In a row that is not the last, each vote
            // raises it.
            if (!isLast || vote < Votes(round, row).Last())
                steps.Signal(stage.Game.QuestionFinished).Wait(LandingTime);
        }
    }

    /// <summary>Asks for a row, and gives the section that corrects a drop on the other.</summary>
    private static Section AsksForRow(StagedRound round, int row, Steps question, Section prompt)
    {
        question.Say(Poll(round, row) + DragFaces);
        prompt.Speech.Clear().Say(Poll(round, row) + DragFaces);
        var correction = round.Section("wrong row", game => game.IncorrectAnswerFinished);
        correction.Speech.Say(OtherRow + Poll(round, row));
        return correction;
    }

    /// <summary>Leaves faces for the child, who starts with the bottom row.</summary>
    /// <param name="rows">Where each face belongs.</param>
    /// <param name="places">In the order in which they fill.</param>
    private static void Leaves(
        Stage stage,
        VoteGraph graph,
        StagedRound round,
        IEnumerable<int> rows,
        SceneObject[] places,
        Section correction
    )
    {
        foreach (var row in rows)
        {
            var face = Face(stage, graph, round);
            // The places come first, in filling order, then the bottom row and then the top. These
            // entries are the same for all faces of a round, whichever row a face belongs to.
            face.Record.targetObjData =
            [
                .. places.Select(place => new TargetObjData { targetObject = place }),
                new() { targetObject = graph.Rows[Bottom], isCorrectTarget = true },
                new() { targetObject = graph.Rows[Top], targetObjIntTime = correction.Start },
            ];
            // The first move is the right one and the second the wrong one: 1 - row turns 0 into 1
            // and 1 into 0.
            round.Turns.Add(
                new Turn(Move.Drag(face.Object, graph.Rows[row]), Move.Drag(face.Object, graph.Rows[1 - row]))
            );
        }
    }

    /// <summary>
    /// Makes the round's next face. The number of options so far picks both the friend and the
    /// position, so each face must be offered before the next is made. Four faces stand at -2.55,
    /// -0.85, 0.85 and 2.55.
    /// </summary>
    private static StagedOption Face(Stage stage, VoteGraph graph, StagedRound round)
    {
        var faces = round.Lesson.Quantities.Sum(votes => votes.Count);
        // Four faces would allow 9 / 4 = 2.25, so FaceStep caps the step at 1.7. From six faces
        // on, 9 / 6 = 1.5 or less keeps the line within a width of 9.
        var step = Math.Min(FaceStep, 9f / faces);
        var face = stage
            .Prop(
                ChildPortrait.Head(Playmates.Friends[round.Options.Count]),
                new Vector2(step * (round.Options.Count - (faces - 1) / 2f), Lawn),
                FaceSize,
                round.Group
            )
            .Unseen()
            .AsOption(new GP_Game_348_InteractionManager { graph1 = graph.Rows[Top], graph2 = graph.Rows[Bottom] });
        // Each face is offered as right, because a mistake lies in the row it is dropped on and
        // not in the face.
        return round.Offer(face, round.Lesson.Right[0], isRight: true);
    }
}
