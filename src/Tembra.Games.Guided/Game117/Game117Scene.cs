/*
 * Builds the shell-sorting scene: two towels as drop zones, a crab, a button and, for each round,
 * a shuffled row of shells on the sand. The controller is made before the rounds are laid out,
 * because LayOutShells and Places need it to gate the drags and to find each towel's holder. It is
 * given start times of spoken sections, which Sorting and AllPlaced create as they return them.
 * Round 1 is demonstrated shell by shell; in later rounds the child drags the shells, and a tap on
 * the button is the last turn.
 */
using Tembra.Games.Sets.ShellSorting;
using static Tembra.Games.Guided.Game117.GP_Game_117_OverrideController;
using static Tembra.Games.Sets.ShellSorting.TowelShell;
using static Tembra.Games.Sets.ShellSorting.Verdicts;

namespace Tembra.Games.Guided.Game117;

/// <summary>On the beach, the child sorts shells onto two towels, and a crab says whether they are sorted.</summary>
public sealed class Game117Scene() : GuidedScene(117, Setting.Beach.Cleared, new SortingShells(level: 1))
{
    private const float ShellSize = 1.3f;
    private const float ButtonSize = 1.7f;
    private const int PerRow = 3;
    private static readonly Vector2[] Towels = [new(-2.6f, -2.4f), new(2.6f, -2.4f)];
    private static readonly Vector2 Crab = new(0, 1.7f);

    /// <summary>Both alike, and no shell's colour, since either towel will do for either kind.</summary>
    private static readonly Hue TowelHue = Hue.Brown;

    private static readonly Line FirstTowel = new("Drag a shell onto a towel.", "Elige una y llévala a una toalla.");
    private static readonly Line OtherTowel = new(
        "The different ones go on the other towel.",
        "Las diferentes van en la otra toalla."
    );

    protected override Line Story => new("The waves have brought us shells!", "¡Las olas nos trajeron conchas de mar!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.LastRound);
        stage.OwnSubjects();
        stage.SpreadsBroadBeach();
        stage.LaysOutShells(level: -0.2f);
        var crab = stage.Standing(Pictures.Crab, Crab, size: 1.4f);
        // Towels[0] is the left towel and Towels[1] the right one. The same index is cast to TOWEL
        // and TYPE further on, so reordering the array would mix up names and sides.
        stage.DropZone(Towels[0], Cloths.Towel(TowelHue), size: 4.75f).Name = LeftTowel;
        stage.DropZone(Towels[1], Cloths.Towel(TowelHue), size: 4.75f).Name = RightTowel;
        var button = stage.GreenButton();
        button.Add(
            new ObjPulse
            {
                invOmega = 0.9f,
                amplitude = 0.08f,
                shouldPulseOnAwake = false,
            }
        );
        // The button starts untouchable; wherever Press is spoken, AllowAnswerSubmission is
        // signalled first.
        button.Require<Collider>().Enabled = false;
        var game = stage.Controller(
            new GP_Game_117_OverrideController
            {
                opp_Towel = stage.Each(round => new SceneObject("Towels", round.Group)),
                beforeDragAPromptTiming = stage.Each(round =>
                    round.Number == 1 ? round.Prompt.Start : Sorting(round, round.Lesson.Question + FirstTowel)
                ),
                afterDragAContinueTiming = stage.Each(round => Sorting(round, round.Lesson.Question + OtherTowel)),
                beforeDragBPromptTiming = stage.Each(round =>
                    Sorting(round, round.Lesson.Question + round.Lesson.Hint)
                ),
                afterDragBContinueTiming = stage.Each(round => AllPlaced(stage, round)),
                submitButton = button,
                button_Unpressed = button.Picture().Sprite!,
                button_Pressed = Controls.GreenButtonPressed.Fitted(ButtonSize, ButtonSize),
                placingSound = Sounds.Drop,
                leftTowelPointer = Pointer(stage, Towels[0]),
                rightTowelPointer = Pointer(stage, Towels[1]),
            }
        );
        button.OnTap(game.SubmitAnswer);
        stage.Ending.Before.Fade(button, 0);
        foreach (var round in stage.Rounds)
        {
            stage.OfferVerdicts(round, Crab + new Vector2(1.5f, 1.9f));
            round.Correct.Before.Play(crab, Motions.SideToSide);
            if (round.Number == 1)
                round.Prompt.Speech.Clear();
            round.Prompt.Speech.Signal(game.AllowAnswerSubmission).Say(Press);
            LayOutShells(stage, round, game);
            round.Turns.Add(new Turn(Move.Tap(button)));
        }
    }

    /// <summary>
    /// Creates a section tied to AllowDrag and returns its start, which the controller keeps as a
    /// timing. Each call adds another section to the round.
    /// </summary>
    private static double Sorting(StagedRound round, Line words)
    {
        var section = round.Section("sorting", game => ((GP_Game_117_OverrideController)game).AllowDrag);
        section.Speech.Say(words);
        return section.Start;
    }

    private static double AllPlaced(Stage stage, StagedRound round)
    {
        var section = round.Section("all placed", game => game.QuestionFinished);
        // The controller is looked up only when the signal fires, because this method is called
        // from within the controller's own initializer, where the variable for it is not yet
        // assigned.
        section
            .Speech.Signal(() => ((TowelController)stage.Game).AllowAnswerSubmission(), "light the button")
            .Say(Press);
        return section.Start;
    }

    /// <summary>
    /// The hand is put 0.6 right of and 0.4 below the towel's centre and starts fully transparent,
    /// so it is in place but unseen until its alpha is raised.
    /// </summary>
    private static SpriteRenderer Pointer(Stage stage, Vector2 towel)
    {
        var hand = stage
            .Prop(Controls.PointingHand, towel + new Vector2(0.6f, -0.4f), order: 30)
            .Animated(Motions.Bounce)
            .Picture();
        hand.Alpha = 0;
        return hand;
    }

    private static void LayOutShells(Stage stage, StagedRound round, GP_Game_117_OverrideController game)
    {
        var places = Towels.Select((_, side) => Places(stage, round, game, (TOWEL)side)).ToArray();
        // Seeding with the round number gives a round the same shuffle each time it is built.
        var dice = new Random(round.Number);
        // Alternating 0 and 1 before the shuffle keeps the two kinds level: their counts differ by
        // one at most.
        var sides = Enumerable.Range(0, Shells).Select(index => index % 2).OrderBy(_ => dice.Next()).ToArray();
        var sand = Layout.Arc(y: 0.25f, rise: 0.4f, width: 9.6f).Places(Shells, 0);
        List<Move> moves = [];
        foreach (var (index, side) in sides.Index())
        {
            var shell = Shell(stage, round.Lesson.Shown[side], sand[index], round.Group);
            (shell.towel, shell.type) = ((TOWEL)side, (TYPE)side);
            shell.Owner.OnShadow(3);
            moves.Add(Move.Drag(shell.Owner, Towels[side]));
            if (round.Number > 1)
                continue;
            // Counts the earlier shells of the same side to find the next free place. With sides
            // 1, 0, 1 the third shell has one earlier match and goes to places[1][1].
            var place = places[side][sides[..index].Count(earlier => earlier == side)];
            round
                .Question.After.Demonstrate(moves[^1])
                .Signal(() => place.Take(shell), "place a shell")
                .Hide(shell.Owner)
                .Sound(Sounds.Drop);
        }
        if (round.Number == 1)
        {
            round.Question.Before.Say(Patter.WatchMe);
            round.Question.After.Signal(game.AllowAnswerSubmission).Say(Press);
            return;
        }
        // From round 2 on, dragging is allowed when the question ends, and each drag turn waits
        // for canDrag. Build adds the tap on the button after this call, so it follows the drags.
        round.Question.End = game.AllowDrag;
        round.Turns.AddRange(moves.Select(move => new Turn(move) { When = () => game.canDrag }));
        // Round 1 has returned by now, so this hint is for rounds 2 and 3.
        if (round.Number <= 3)
            round.Question.After.Signal(game.ShowTutorialHand).Say(FirstTowel);
    }

    /// <summary>They are taken in zigzag, so that three shells already cover the towel.</summary>
    private static GP_Game_117_DragDrop[] Places(
        Stage stage,
        StagedRound round,
        GP_Game_117_OverrideController game,
        TOWEL side
    )
    {
        var holder = new SceneObject($"{side}", game.opp_Towel[round.Index]);
        return
        [
            .. Enumerable
                .Range(0, Shells)
                .Select(index =>
                {
                    // Columns run -1, 0, 1 while the rows alternate: index 0 is upper left, 1
                    // lower middle, 2 upper right, 3 lower left. Six indexes give six different
                    // spots; index 6 would fall on index 0 again.
                    var at =
                        Towels[(int)side]
                        + new Vector2(index % PerRow - 1, index % 2 == 0 ? 0.5f : -0.5f) * (ShellSize + 0.03f);
                    var place = Shell(stage, round.Lesson.Shown[0], at, holder);
                    place.Owner.Hidden();
                    return place;
                }),
        ];
    }

    /// <summary>
    /// Loose shells and hidden places both come from here, so they match in size, draw order and
    /// component.
    /// </summary>
    private static GP_Game_117_DragDrop Shell(Stage stage, Sprite picture, Vector2 at, SceneObject parent) =>
        stage.Prop(picture, at, ShellSize, parent, order: 4).Touchable().Add(new GP_Game_117_DragDrop());
}
