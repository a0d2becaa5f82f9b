/*
 * Prepares a drag game that turns into a counting question. The constructor lays out the numerals
 * and one herd of four zebras, which all rounds share. Round is called for each round: it writes
 * the speech, reserves places in the pond and requires the drags before the question is asked, and
 * it returns the data that the game's script needs. Direct connects the controller to the
 * timeline. As the herd is shared, whatever differs between rounds is set in Prepare callbacks and
 * not while building.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Sets.Zebras;
using static Tembra.Games.Assessment.Sets.Bathing.ZebraBathController;

namespace Tembra.Games.Assessment.Sets.Bathing;

/// <summary>
/// Sets the stage of a zebra game: the herd on the bank, each round's places in the pond, and the answers.
/// </summary>
public sealed class ZebraBath
{
    /// <summary>
    /// Also the upper limit for joining in Round, which slices the bank by it: 5 would throw.
    /// </summary>
    private const int Herd = 4;
    private const double TrotTime = 1;

    /// <summary>From beyond the edge of the stage.</summary>
    private static readonly Vector2 Trot = new(7, 0);
    private static readonly Line DragOne = new("Drag one zebra into the pond.", "Arrastra una cebra al estanque.");
    private static readonly Line DragAll = new(
        "Drag all the zebras into the pond.",
        "Arrastra todas las cebras al estanque."
    );
    private static readonly Line DragOthers = new(
        "Drag all the other zebras into the pond.",
        "Arrastra todas las demás cebras al estanque."
    );
    /// <summary>
    /// Used for the zebras on the bank and for those in the pond, so the controller can set the
    /// same triggers on either.
    /// </summary>
    private static readonly AnimationSet Moves = new AnimationSet(Motions.Breathe)
        .OnTrigger(idelZebra + 0, Motions.Breathe)
        .OnTrigger(idelZebra + 1, Motions.Sway)
        .OnTrigger(idelZebra + 2, new AnimationClip("nod", 4, ClipEnd.Loop).Rotate("", (0, 0), (1, -7), (2, 0)))
        .OnTrigger(
            runZebra,
            new AnimationClip("gallop", 0.32f, ClipEnd.Loop)
                .Move("", (0, 0, 0), (0.16f, 0, 0.18f), (0.32f, 0, 0))
                .Rotate("", (0, -4), (0.16f, 6), (0.32f, -4))
        );
    private static readonly Sprite Dust = Drawn.Sprite(
        "dust",
        s => s.Flat(Forms.Puffs(0, 0, 14, -18, 4, 10, 14, 5, 9), Ink.White.Alpha(0.7f))
    );

    private readonly Stage stage;
    private readonly Paddock paddock;
    private readonly SceneObject[] bank;

    /// <param name="answers">How the numerals look. They appear in the sky once the pond is full.</param>
    public ZebraBath(Stage stage, OptionStyle answers, Func<GameCategory, ZebraBathOption> script)
    {
        (this.stage, paddock) = (stage, new Paddock(stage));
        stage.Options(
            answers with
            {
                Layout = Layout.Row(y: 2.6f),
                Motion = Motions.Bob,
                Input = () => script(GameCategory.OptionSelection),
            }
        );
        stage.Rounds[0].Options.ForEach(answer => answer.Object.Tag = FocusTags.GameOptionsOS);
        // The zebras make this a drag game, though the numerals are given a script for
        // OptionSelection.
        stage.Rules.gameType = GameCategory.DragDrop;
        bank = paddock.Standing(Herd, () => script(GameCategory.DragDrop));
        foreach (var zebra in bank)
        {
            (zebra.Active, zebra.Require<Animator>().States) = (true, Moves);
            zebra.Require<BoxCollider>().Size = new Vector2(1.5f, 1.35f);
            // Sorts a zebra and its dust as one, so that the parts of neighbours do not
            // interleave.
            zebra.Add(new SortingGroup { Order = 4 });
            zebra.Add(new TransformAnimation { speed = 12 });
            stage
                .Prop(Dust, zebra.Position + new Vector2(-0.9f, -0.6f), parent: zebra)
                .Animated(Motions.Bounce)
                .Hidden();
        }
    }

    /// <summary>
    /// Uses the first zebra because every round with at least one joining keeps it on the bank.
    /// </summary>
    public SceneObject Hand() => DemoHand.Repeating(Move.Drag(bank[0], paddock.Pond));

    /// <summary>
    /// Writes a round that begins with some zebras in the pond, and asks its question once all those on the bank have
    /// joined them.
    /// </summary>
    public OppData Round(StagedRound round, int wading, int joining, Line opening, Line question)
    {
        var asking = stage.AskAfterActivity(round, question);
        var dragPrompt = round.Section("drag prompt", game => game.PromptFinished);
        // With 3 joining, the line is DragOthers if some already wade and DragAll if none do. With
        // 1 joining, it is LeadMore(1) or DragOne.
        var drag =
            joining > 1 ? (wading > 0 ? DragOthers : DragAll)
            : wading > 0 ? Paddock.LeadMore(1)
            : DragOne;
        // The question has the opening and the instruction, while the drag prompt repeats the
        // instruction alone.
        round.Question.Speech.Say(opening + drag);
        dragPrompt.Speech.Say(drag);
        round.Data.challangeData.challangePromptTime = dragPrompt.Start;

        // One place for each zebra that will be in the pond at the end. The first ones, as many as
        // wade, are filled from the start, and the others wait for a drag.
        var places = paddock.Wading(wading + joining);
        foreach (var place in places)
        {
            // The places are still inactive at this point, so the search has to include inactive
            // objects.
            place.GetInChildren<Animator>(includeInactive: true)!.States = Moves;
            // Keeps zebras in the pond from catching the pointer meant for those being dragged.
            place.Require<Collider>().TakesPointer = false;
        }
        // With 1 wading and 3 joining, places[0] is shown and bank[3] is put away.
        round.Prepare(() =>
        {
            Array.ForEach(places[..wading], place => place.Active = true);
            Array.ForEach(bank[joining..], zebra => zebra.Active = false);
        });
        // None is marked right, because dragging a zebra is the activity and the numeral is the
        // answer.
        foreach (var zebra in bank[..joining])
            round.Offer(zebra, Choices.Of(Pictures.Zebra), isRight: false);
        stage.ComesFirst(
            round,
            bank.Take(joining).Select(zebra => Move.Drag(zebra, paddock.Pond)),
            () => StaticGameValues.CanClickGameOptions
        );
        return new(asking.Start, round.Prompt.Start, places, bank[..joining]);
    }

    /// <summary>Raises the game's signals. The herd trots up at the start of every round.</summary>
    /// <param name="setsHerdRunning">
    /// The rounds in which the timeline, and not the game, starts the zebras' legs.
    /// </param>
    public void Direct(ZebraBathController game, Func<StagedRound, bool> setsHerdRunning)
    {
        stage.Intro.Before.Signal(game.AssignRandomIdelAnimationOnStart);
        stage.Rounds[0].Question.After.Signal(game.AcceptMovementAndHadelHand);
        stage.Ending.Before.Signal(game.CheerInWater);
        foreach (var round in stage.Rounds)
        {
            if (setsHerdRunning(round))
                round.Question.Before.Signal(game.RunZebra);
            // Hides the herd until TrotUp, or it would be seen standing there before it arrives.
            round.Prepare(() => Array.ForEach(bank, zebra => zebra.Opacity = 0));
            // TrotUp moves the zebras for the same TrotTime, so their legs stop as they reach the
            // bank.
            round.Question.Before.Signal(TrotUp).Wait(TrotTime).Signal(game.StopZebra);
            round.Correct.End = game.CorrectAnswerFinished;
        }
    }

    private void TrotUp()
    {
        // Starts each zebra 7 to the left of its own place, wherever the last round left it, and
        // makes it visible again.
        foreach (var (zebra, place) in bank.Zip(Paddock.Bank))
        {
            (zebra.Position, zebra.Opacity) = (place - Trot, 1);
            zebra.MoveTo(place, TrotTime);
        }
    }
}
