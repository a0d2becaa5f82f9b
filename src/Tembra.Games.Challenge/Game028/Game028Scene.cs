/*
 * Builds a waterfall stage of six rounds: five in which pictures are marked and one in which they
 * are dragged onto two boards. Build joins the challenge controller, the game script and the check
 * board, then fills the script's picture list for each round and writes that round's turns, speech
 * and verdicts. Taps and drops go to the game script, which judges what is handed in and answers
 * through the framework's two options, a shower for right and a gap sign for wrong. Round indexes,
 * the script's opportunity count and the entries of Deals must stay in step.
 */
using static Tembra.Games.Challenge.Game028.Game_028_OverrideScript;
using OptionData = Tembra.Games.Challenge.Game028.Game_028_OverrideScript.OptionData;

namespace Tembra.Games.Challenge.Game028;

/// <summary>
/// By the waterfall, the child marks what is alive, and at last sorts six things. A cloud gives its verdict.
/// </summary>
public sealed class Game028Scene()
    : ChallengeScene(28, Setting.Waterfall.Without("crystals"), new LivingThings(level: 2))
{
    private const float SortedSize = 1.4f;
    private const float BoardMiddle = 2.75f;
    /// <summary>
    /// The sorting row starts at -3.1, which is 3.4 below this level and so beyond the reach of 3
    /// that DropOption allows. A card let go in its starting row therefore counts as on neither
    /// board and goes home.
    /// </summary>
    private const float BoardLevel = 0.3f;
    private const float BenchTop = -1.1f;
    private const float SideCloud = 1.5f;
    private const double DriftTime = 0.6;

    private static readonly Vector2 Cloud = new(0, 3.7f);
    private static readonly Line WhatLivingThingsDo = new(
        "Only living things grow and need water.",
        "Solo los seres vivos crecen y necesitan agua."
    );

    /// <summary>By round: how many pictures there are, and how many of them are wanted.</summary>
    private static readonly (int Count, int Wanted)[] Deals = [(2, 1), (6, 4), (3, 2), (3, 1), (4, 1), (6, 3)];

    protected override Line Story =>
        new("This cloud wants to water everything that is alive!", "¡Esta nube quiere regar todo lo que tiene vida!");

    /// <summary>
    /// Each deal needs its own list in the script's Opportunities, which holds six; a seventh deal
    /// would index past its end.
    /// </summary>
    protected override int RoundCount => Deals.Length;

    /// <summary>The cloud waters only what is alive, and the first level never asks for anything else.</summary>
    protected override Round Adapted(Round round, int challenge)
    {
        // The round passed in is not used. A fresh set is dealt with this challenge's number of
        // wanted pictures, and only the matching round is taken from it: challenge 2 wants four,
        // so it uses level 3 and index 1.
        var wanted = Deals[challenge - 1].Wanted;
        var dealt = new LivingThings(wanted > 1 ? 3 : 1, wanted).Rounds(Language, RoundCount, Number)[challenge - 1];
        return challenge == RoundCount ? dealt with { Explanation = WhatLivingThingsDo } : dealt;
    }

    protected override void Build(Stage stage)
    {
        var flow = stage.Controller(new Game_028_ChallengeController());
        var check = new SceneObject("Check board", stage.Play) { Position = new Vector2(6.6f, 0.6f) };
        // The collider sits on the check board itself, because the script looks for it there to
        // switch it off while nothing can be handed in.
        check.Add(
            BoxCollider.Over(stage.GreenPicture(check.Position, size: 1.7f, check).OnPlate().Picture().LocalBounds)
        );
        var sorting = stage.Rounds[SortingOpportunity];
        // The script and the challenge controller find each other through their common owner, so
        // both have to be on the same object.
        var game = stage.Rig.Root.Add(
            new Game_028_OverrideScript
            {
                selectionAudioClip = Sounds.Pop,
                checkBoard = check,
                livingBoardPosi = Slots(BoardMiddle),
                nonLivingBoardPosi = Slots(-BoardMiddle),
                livingBoard = Board(stage, sorting, x: BoardMiddle, Pictures.Sprout, Hue.Green),
                nonLivingBoard = Board(stage, sorting, x: -BoardMiddle, Pictures.Brick, Hue.Gray),
            }
        );
        // Added only now because the tap needs the script, while the script in turn needs the
        // check board.
        check.Add(
            new Tappable { Tapped = () => game.Submit_Answer(check), When = () => StaticGameValues.CanClickGameOptions }
        );
        stage.Rules.isFirstOppTutorial = true;
        // The framework's options are the two verdicts here. They stay unseen until WriteVerdicts
        // fades them in, so the framework's own fades are turned off.
        stage.Effects.shouldOptionsFadeInOnStart = stage.Effects.shouldWrongAnswerFade = false;
        stage.HowToPlay = Patter.TapIt;
        var cloud = stage.Prop(Pictures.Cloud, Cloud, size: 2.4f, order: -1).Animated(Motions.Bob);
        // The order matters: WriteVerdicts offers index 0 as right and index 1 as wrong, the same
        // numbers that the script reports to the controller.
        SceneObject[] verdicts =
        [
            stage.Prop(Raindrops.Shower, Cloud - 1.3f * Vector2.UnitY, parent: cloud).Unseen(),
            stage.Prop(Choices.Gap, Cloud, size: 1.2f).Unseen(),
        ];
        WriteFirstSteps(stage, game, flow);
        foreach (var round in stage.Rounds)
        {
            // This has to come before the verdicts and the cloud's path, since the living pictures
            // are read back from the list filled here.
            game.Opportunities[round.Index]
                .AddRange(round == sorting ? SetOutSorting(stage, game, round) : SetOutChoosing(stage, game, round));
            round.Turns.Add(new Turn(Move.Tap(check)));
            WriteVerdicts(game, round, verdicts);

            // It rains on what is alive, and in the end on a whole board.
            var living = game.Opportunities[round.Index].FindAll(picture => picture.is_Correct);
            // Average throws on an empty list, so every choosing round must have at least one
            // wanted picture.
            var above =
                round == sorting ? BoardMiddle : living.Average(picture => picture.option_Sprite.Owner.Position.X);
            round.Question.Before.Move(cloud, Cloud, DriftTime);
            round.Solved.Before.Move(cloud, Cloud with { X = above }, DriftTime);
        }
        // One cloud is too narrow for several living things.
        foreach (var x in (float[])[-SideCloud, 0, SideCloud])
        {
            // The side clouds hang on the main cloud and drift with it. They are hidden at every
            // question and shown on solving only where several pictures are wanted, at round
            // indexes 1, 2 and 5.
            var side = stage.Prop(Pictures.Cloud, Cloud + new Vector2(x, 0), size: 2, cloud, order: -2).Hidden();
            stage.Prop(Raindrops.Shower, Cloud + new Vector2(x, -1.3f), parent: side);
            foreach (var round in stage.Rounds)
            {
                round.Question.Before.Hide(side);
                if (Deals[round.Index].Wanted > 1)
                    round.Solved.Before.Show(side);
            }
        }
        stage.EndsWith(Kept.Question);
        stage.Ending.Before.Fade(check, 0);

        // Under the board of the living are the others.
        stage.Reunites(
            stage
                .Rounds.SelectMany(round => round.Lesson.Right)
                .Select(choice => choice.Picture)
                .Except(sorting.Lesson.Right.Select(choice => choice.Picture))
                .Select(living => Cards.Picture(living)),
            level: -4,
            step: 1.05f,
            size: 1,
            middle: 2.65f
        );
    }

    /// <summary>The two sections that the first round's taps play, at the times that the game expects.</summary>
    private static void WriteFirstSteps(Stage stage, Game_028_OverrideScript game, ChallengeController flow)
    {
        var first = stage.Rounds[0];
        // The script jumps to these two sections by time, so they are pinned with its own
        // constants. Single holds because the first deal has two pictures and one wanted, which
        // leaves exactly one wrong.
        var correction = first.Section("wrong picture", _ => flow.PromptFinished);
        stage.Script.Pinned("wrong picture", WrongAnswerTime).Then(correction);
        correction.Speech.Say(
            first.Mixed(Deals[0].Count).Except(first.Lesson.Right).Single().Naming + first.Lesson.Reminder
        );
        var chosen = stage.Script.Pinned("picture chosen", SelectionTime);
        // Choosing has just set promptOnce, which would hold back a later prompt; Touch_Timer
        // clears it again before input reopens.
        chosen
            .Before.Signal(flow.CloseOptions)
            .Signal(() => flow.TutHandSwitch(false))
            .Wait(0.3)
            .Signal(game.Touch_Timer)
            .Signal(flow.AcceptOptionInput);
        chosen.Speech.Play(game.checkBoard, Motions.Pulse).Say(Patter.PressGreen);
        chosen.End = flow.PromptFinished;
    }

    private static void WriteVerdicts(Game_028_OverrideScript game, StagedRound round, SceneObject[] verdicts)
    {
        var (rain, doubt) = (verdicts[0].Picture(), verdicts[1].Picture());
        round.Offer(rain.Owner, round.Lesson.Right[0], isRight: true);
        // The gap sign stands for the whole hand-in, not for the one wrong picture it is built
        // from, so that picture's naming is dropped.
        var wrong = round
            .Offer(doubt.Owner, round.Lesson.Wrong[0] with { Naming = Line.Empty }, isRight: false)
            .Feedback;
        // Marking three of the four wanted pictures and no wrong one sets LacksSome, and the jump
        // then comes before the gap sign fades in. Sorting is left out because judging the boards
        // does not update LacksSome, which could still hold an earlier round's result.
        if (Deals[round.Index].Wanted > 1 && round.Index != SortingOpportunity)
        {
            var more = round.Section("more to find", flow => flow.IncorrectAnswerFinished);
            more.Speech.Say(Patter.MoreToFind);
            wrong.Before.GoTo(more, when: () => game.LacksSome);
        }
        wrong.Before.Signal(() => game.FadeOptionsin(doubt));
        wrong
            .Speech.Clear()
            .Say(Patter.TryAgain + (round.Index == SortingOpportunity ? round.Lesson.Hint : round.Lesson.Reminder));
        wrong.After.Signal(() => game.FadeOptionsOut(doubt));
        round.Solved.Before.Signal(() => game.FadeOptionsin(rain)).Sound(Sounds.Rain);
        // A right hand-in advances the count in Accept. A skipped round has to do it here, or the
        // script would go on judging the next round by the old pictures.
        round.Skip.After.Signal(game.IncreamentOpportunity);
    }

    private static List<OptionData> SetOutChoosing(Stage stage, Game_028_OverrideScript game, StagedRound round)
    {
        var choices = round.Mixed(Deals[round.Index].Count);
        var size = choices.Count > 3 ? 2.3f : 2.9f;
        // In a row, the centre lies half a card above the bench: four cards of 2.3 are centred at
        // 0.05. Standing takes the feet instead, so half the size is taken off again below, which
        // gives the bench top at -1.1.
        var layout =
            choices.Count > 4
                ? Layout.Grid(3, new(new(-4.2f, -3.4f), new(4.2f, 1.9f)))
                : Layout.Row(BenchTop + size / 2, width: 10);
        if (choices.Count > 4)
            stage.Board(700, 440, new Vector2(0, -0.75f), round.Group, order: -6);
        else
            stage.Prop(
                stage.Furniture.Table(820, 120).WithPivot(0.5f, 0.93f),
                new Vector2(0, BenchTop),
                parent: round.Group,
                order: -8
            );
        List<OptionData> pictures = [];
        foreach (var (choice, place) in choices.Zip(layout.Places(choices.Count, 0)))
        {
            var picture = Cards.Picture(choice.Picture, Hue.Blue);
            var card =
                choices.Count > 4
                    ? stage.Prop(picture, place, size, round.Group)
                    : stage.Standing(picture, place - Vector2.UnitY * size / 2, size, round.Group);
            // The script finds this part by name and switches it together with is_Selected, so it
            // starts hidden like an unselected picture.
            stage
                .Prop(Marks.Chosen(new Vector2(size)), place, parent: card, order: 1)
                .Named(nameof(OptionPart.Mark))
                .Hidden();
            bool isRight = round.Lesson.Right.Contains(choice);
            // In the first round a wrong picture is answered at once and never marked; other taps
            // switch a mark on or off.
            card.OnTap(
                round.Index == 0 && !isRight ? () => game.WrongAnswer(card.Picture()) : () => game.Select_Option(card),
                when: () => StaticGameValues.CanClickGameOptions
            );
            pictures.Add(new(card.Picture(), isRight));
            if (isRight)
                round.Correct.Before.Play(card, Motions.Hop);
        }
        // Find needs a picture that is not wanted, so a choosing deal must hold more pictures than
        // it wants.
        var (wanted, wrong) = (
            pictures.FindAll(picture => picture.is_Correct),
            Move.Tap(pictures.Find(picture => !picture.is_Correct)!.option_Sprite.Owner)
        );
        // One turn for each wanted picture, and only the last also has a wrong move. The first
        // round has no hand-in here, since its wrong tap is answered without the check board.
        round.Turns.AddRange(
            wanted.Select(picture => new Turn(
                Move.Tap(picture.option_Sprite.Owner),
                picture == wanted[^1] ? wrong : null
            )
            {
                HandIn = round.Index == 0 ? null : Move.Tap(game.checkBoard),
            })
        );
        if (wanted.Count > 1)
            round.Question.Speech.Say(Patter.PressGreen);
        if (round.Index > 0)
            round.Prompt.Speech.Say(Patter.PressGreen);
        // With one of three marked, two are unmarked and the check board is still off, so asking
        // for the green button would be no use.
        if (round.Index == PairOpportunity)
            round.PromptsInstead(Patter.MoreToFind, when: () => pictures.Count(picture => picture.is_Selected) == 1);
        return pictures;
    }

    private static List<OptionData> SetOutSorting(Stage stage, Game_028_OverrideScript game, StagedRound round)
    {
        var choices = round.Mixed(Deals[round.Index].Count);
        List<OptionData> pictures = [];
        foreach (var (choice, place) in choices.Zip(Layout.Row(y: -3.1f).Places(choices.Count, 0)))
        {
            var card = stage
                .Prop(Cards.Picture(choice.Picture, Hue.Blue), place, SortedSize, round.Group, order: 5)
                .Touchable();
            // The component remembers the card's position when it starts and sends it back there,
            // so the card must already be in its place. The script also requires it on every
            // misplaced picture.
            card.Add(new Game_028_DragDrop());
            pictures.Add(new(card.Picture(), round.Lesson.Right.Contains(choice)));
            var (own, other) = pictures[^1].is_Correct
                ? (game.livingBoard, game.nonLivingBoard)
                : (game.nonLivingBoard, game.livingBoard);
            // The count includes the card just added, so only the sixth turn gets the wrong move,
            // a drag to the other board.
            round.Turns.Add(
                new Turn(Move.Drag(card, own), pictures.Count == choices.Count ? Move.Drag(card, other) : null)
                {
                    HandIn = Move.Tap(game.checkBoard),
                }
            );
        }
        // Each board has room for all six, and ends with one row of three.
        round.Solved.Story.Signal(
            () => pictures.ForEach(picture => ToMiddle(picture.option_Sprite.Owner)),
            "even out the boards"
        );
        Steps
            .Together([round.Question.Speech, round.Prompt.Speech])
            .Clear()
            .Play(game.livingBoard, Motions.Pulse)
            .Say(new Line("Drag the living things to the green board.", "Arrastra los seres vivos al tablero verde."))
            .Play(game.nonLivingBoard, Motions.Pulse)
            .Say(
                new Line("Drag the others to the gray one.", "Arrastra lo demás al tablero gris.") + Patter.PressGreen
            );
        return pictures;

        // Only the height changes, so three cards lying side by side stay apart.
        static void ToMiddle(SceneObject card) => card.MoveTo(card.Position with { Y = BoardLevel }, DriftTime);
    }

    /// <summary>
    /// All six cards may be dropped on one board before handing in. The script pairs cards with
    /// slots in order of arrival and would leave a card without a slot where it was dropped.
    /// </summary>
    private static Vector2[] Slots(float x) =>
        Layout
            .Grid(3, Bounds.Around(new Vector2(x, BoardLevel), new Vector2(4.6f, 3.1f)))
            .Places(Deals[SortingOpportunity].Count, 0);

    private static SceneObject Board(Stage stage, StagedRound round, float x, Thing sign, Hue hue)
    {
        // DropOption measures its reach from this centre. The boards are 5.5 apart, so a card let
        // go midway is 2.75 from both, and the living board takes it.
        var board = stage
            .Prop(Cards.Blank(hue, 410, 290), new Vector2(x, BoardLevel), parent: round.Group, order: -6)
            .HeldUp(stage);
        stage.Prop(Holders.Bubble.With(sign), board.Position - Vector2.UnitY * 1.95f, size: 1.3f, board);
        return board;
    }
}
