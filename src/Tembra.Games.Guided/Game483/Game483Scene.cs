/*
 * Builds six rounds on three sums: the odd rounds count two groups of circles, and the even ones
 * write that sum with pieces dragged from a number line into three boxes. Build makes the equation
 * and the number line once for the whole game, reserves the prompt sections whose start times the
 * controller takes, and then scripts the rounds. The writing goes from shown to guided to free:
 * WriteForTheChild demonstrates, WriteInOrder asks for one box after another, and WriteFreely
 * mixes in wrong pieces. These three get their pieces through Offer, and their scripts rely on the
 * order in which it adds them.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Sets.EquationBoxes;
using Tembra.Games.Sets.NumberSentences;
using static Tembra.Games.Guided.Game483.GP_Game_483ChallengeController;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Guided.Game483;

/// <summary>
/// In the magic forest, the child counts purple and orange circles, and then writes their sum from a number line.
/// </summary>
public sealed class Game483Scene()
    : GuidedScene(483, Setting.MagicalForest, new WrittenSums(level: 2, Shapes.Circle.AsThing(Hue.Purple)))
{
    private const float SumLevel = 0.3f;
    private const float CircleLevel = 1.85f;

    /// <summary>By pair. The numbers of a sum all differ, so that each has a piece of its own.</summary>
    private static readonly int[][] Sums =
    [
        [3, 2, 5],
        [4, 2, 6],
        [4, 3, 7],
    ];

    /// <summary>
    /// By box, so that the addends take the hues of their circles and the total has one of its own.
    /// </summary>
    private static readonly Hue[] BoxHues = [Hue.Purple, Hue.Orange, Hue.Blue];

    private static readonly Line InAll = new("How many circles are there in all?", "¿Cuántos círculos hay en total?");
    private static readonly Line WriteIt = new("Let's write it with numbers.", "Vamos a escribirlo con números.");
    private static readonly Line FillTheBoxes = new(
        "Drag each number under its circles. In the last box, show how many there are in all.",
        "Arrastra cada número debajo de sus círculos. En la última casilla, pon cuántos hay en total."
    );

    public override Sprite Icon => Groups.Line(Groups.Dot(Hue.Purple), Groups.Dot(Hue.Orange));

    protected override Line Story =>
        new("Magic circles are glowing in the forest!", "¡En el bosque brillan unos círculos mágicos!");

    /// <summary>
    /// One round to count and one to write for each sum, so three sums give six. Chunk(2) in Build
    /// and the halving in Suits and SumOf depend on this pairing.
    /// </summary>
    protected override int RoundCount => 2 * Sums.Length;

    /// <summary>
    /// Challenges count from one, so both rounds of a pair reach the same sum: 3 and 4 give (3 - 1)
    /// / 2 = 1 and (4 - 1) / 2 = 1, which is 4 + 2. The group sizes must match the addends in
    /// order, so 2 and 4 would not suit.
    /// </summary>
    protected override bool Suits(Round round, int challenge) =>
        round.Quantities.Select(group => group.Count).SequenceEqual(Sums[(challenge - 1) / 2][..2]);

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        stage.OwnSubjects();
        // The demonstrated pair is scored like the others.
        stage.Rules.isFirstOppTutorial = false;
        stage.Keyboard = new GP_Game_483KeyboardAccessibility();
        var (sum, line) = (new NumberSentence(stage, "+", SumLevel, headroom: 150), new NumberLine(stage));
        foreach (var (box, number) in sum.Boxes.Zip(sum.Numbers))
        {
            box.Add(new FadesWith { Leader = sum.Board.Picture() });
            box.Picture().Alpha = 1;
            // The drop targets are the numbers, which Offer passes to Targets, so the boxes' own
            // colliders stay out of the way.
            box.Require<Collider>().Enabled = false;
            number.Touchable().Require<Collider>().TakesPointer = false;
        }

        var pairs = stage.Rounds.Chunk(2).ToArray();
        var ordered = stage.Rounds[OrderedChallenge - 1];
        // Reserved before the controller is made, because it takes their start times. WriteInOrder
        // gives them their speech later.
        Section[] prompts = [.. sum.Boxes.Select(_ => ordered.Section("piece prompt", game => game.PromptFinished))];
        var game = stage.Controller(
            new GP_Game_483ChallengeController
            {
                partBElements = [.. Sums.Select(ElementsOf)],
                equationBox = sum.Board,
                numberLine = line.Line,
                lineNumbers = line.Numbers,
                smallPurpleCircles = Over(sum.Boxes[0]),
                smallOrangeCircles = Over(sum.Boxes[1]),
                boxNumber1 = sum.Numbers[0],
                boxNumber2 = sum.Numbers[1],
                boxNumber3 = sum.Numbers[2],
                Opp3BJumpTiming = [.. prompts.Select(prompt => prompt.Start)],
                socketingSound = Sounds.Snap,
                poofObject = new Poof(),
            }
        );
        // These options belong to the odd rounds, which count. The even rounds get theirs from
        // Offer.
        stage.Options(
            new()
            {
                On = Holders.Stone,
                Layout = Layout.Ground(y: -3.6f),
                Size = new(2.8f, 2.4f),
                Input = () => new GP_Game_483InteractionManager(),
                In = round => round.Number % 2 == 1,
                RightAt = round =>
                    round == GP_Game_483ChallengeController.RockingChallenge
                        ? GP_Game_483ChallengeController.RockedOption
                        : null,
            }
        );
        // The last sum is still on its board.
        stage.PutsUpSigns("+", Sums[..^1], level: -3.8f);
        stage.RevealOptions = () => game.FadeInAllOptions(stage.Effects.fadeSpeed);
        stage.Intro.After.Signal(game.SwitchMouthResolver);
        Array.ForEach([line.Line, .. line.Numbers], part => stage.Ending.Before.Fade(part, 0));

        foreach (var pair in pairs)
        {
            Count(stage, pair[0]);
            // This clears the section to which WriteFreely later adds its instruction, so the loop
            // has to run before the writing methods.
            pair[1].Question.Speech.Clear().Signal(() => game.PartBElementFade(1)).Say(WriteIt);
            pair[1].Correct.After.Wait(0.5);
        }
        // The rounds share one number line, so each starts with the pieces put away, whatever the
        // round before has left out.
        foreach (var round in stage.Rounds)
            round.Prepare(() => Array.ForEach(line.Pieces, piece => piece.Active = false));
        WriteForTheChild(pairs[0][1], sum, line);
        WriteInOrder(ordered, sum, line, prompts, game);
        WriteFreely(pairs[^1][1], sum, line);

        // Takes its place from the box, so the circles stay above it if the equation is moved.
        SceneObject Over(SceneObject box) =>
            stage.Prop(Small(1, Hue.Purple), box.Position + Vector2.UnitY * CircleLevel).Unseen();
    }

    /// <summary>
    /// Index counts from zero, so 0 and 1 give the first sum and 4 and 5 the last, in step with the
    /// count from one in Suits.
    /// </summary>
    private static int[] SumOf(StagedRound round) => Sums[round.Index / 2];

    private static Sprite Lamp(Hue hue) =>
        Composed.Drawn(
            $"{hue} magic circle",
            64,
            64,
            s =>
            {
                s.Bold(Forms.Disc(0, 0, 29), new Ink(hue.Color), 5);
            }
        );

    private static Sprite Small(int count, Hue hue) => Mounting.Resized(Groups.Rows(Lamp(hue), count, perRow: 2), 0.8f);

    private static PartBElements ElementsOf(int[] sum)
    {
        // Zip pairs each number with the hue of its box: 3, 2, 5 gives a purple 3, an orange 2 and
        // a blue 5. A sum needs three numbers, or the reads of the cards below go out of range.
        var cards = sum.Zip(BoxHues, (number, hue) => NumberSentence.Card(number, hue)).ToArray();
        return new(Small(sum[0], Hue.Purple), Small(sum[1], Hue.Orange), cards[0], cards[1], cards[2]);
    }

    /// <summary>One group of large circles on a light board.</summary>
    private static SceneObject[] Large(Stage stage, StagedRound round, int side)
    {
        // Side 0 is the first addend, on the left, and side 1 the second. The same index picks the
        // count from the sum and the hue from BoxHues.
        var middle = new Vector2(side == 0 ? -2.2f : 2.2f, 1.6f);
        var cells = Layout.Grid(2, Bounds.Around(middle, new Vector2(3.3f))).Places(SumOf(round)[side], 0);
        SceneObject[] circles = [.. cells.Select(cell => stage.Prop(Lamp(BoxHues[side]), cell, 1.45f, round.Group))];
        foreach (var circle in circles)
            stage.Prop(Lights.Halo(84, new Ink(BoxHues[side].Color)), circle.Position, parent: circle, order: -1);
        stage.Board(310, 310, middle, parent: round.Group, order: -9);
        return circles;
    }

    private static void Count(Stage stage, StagedRound round)
    {
        var (purple, orange) = (SumOf(round)[0], SumOf(round)[1]);
        Line[] told =
        [
            Says($"Here are {English(purple)} purple circles.", $"Aquí hay {Spanish(purple)} círculos morados."),
            Says($"And {English(orange)} orange circles.", $"Y {Spanish(orange)} círculos anaranjados."),
        ];
        var question = round.Question.Speech.Clear();
        // The place of a line in told is also its side, so the lines must keep the order of the
        // addends. For 3 + 2, three purple circles are queued, then a sparkle and their sentence,
        // and then the same for two orange ones.
        foreach (var (side, line) in told.Index())
        {
            foreach (var circle in Large(stage, round, side))
                question.Play(circle, Motions.Pulse);
            question.Sound(Sounds.Sparkle).Say(line);
        }
        question.Say(InAll);
        round.Prompt.Speech.Clear().Say(InAll + round.Lesson.Hint);
    }

    /// <summary>Offers pieces, the three of the sum first.</summary>
    /// <param name="next">From a box, what plays once its own piece is in it.</param>
    private static void Offer(
        StagedRound round,
        NumberSentence sum,
        NumberLine line,
        IEnumerable<int> others,
        Func<int, Section> next,
        Func<int, Line> advice
    )
    {
        // Union keeps the first of equal numbers, so 4, 3, 7 with 1 to 7 gives 4, 3, 7, 1, 2, 5,
        // 6. An index below three therefore marks a piece of the sum and is also its box. If a sum
        // held the same number twice, one would drop out and the indexes after it would no longer
        // match their boxes.
        foreach (var (index, number) in SumOf(round).Union(others).Index())
        {
            var option = round.Offer(line.Pieces[number - 1], Choices.Numeral(number), index < NumberSentence.Length);
            var correction = round.Section("wrong box", game => game.IncorrectAnswerFinished);
            // The advice goes by the piece that was dragged, not by the box it was dropped on.
            correction.Speech.Say(advice(index));
            option.Data.overrideFadingSprites = [];
            // The piece with index 1 fits box 1 and leads to next(1), while boxes 0 and 2 lead to
            // the correction. From index 3 on, no box fits.
            option.Record.targetObjData = sum.Targets(
                sum.Numbers,
                box => box == index,
                box => (box == index ? next(box) : correction).Start
            );
        }
    }

    private static void WriteForTheChild(StagedRound round, NumberSentence sum, NumberLine line)
    {
        Offer(round, sum, line, [], _ => round.Correct, _ => Line.Empty);
        // Pairs pieces with boxes by the order in which Offer added them. The card is shown just
        // for its trip, and the box's own number takes over from it after the snap.
        foreach (var (option, box) in round.Options.Zip(sum.Numbers))
            round
                .Question.After.Say(Patter.Count((int)option.Choice.Value))
                .Signal(() => option.Object.Picture().Alpha = 1, "lift the card")
                .Demonstrate(Move.Drag(option.Object, box))
                .Signal(() => option.Object.Picture().Alpha = 0, "let it go")
                .Sound(Sounds.Snap)
                .Signal(() => box.Picture().Alpha = 1, "fill a box")
                .Wait(0.4);
    }

    private static void WriteInOrder(
        StagedRound round,
        NumberSentence sum,
        NumberLine line,
        Section[] prompts,
        GP_Game_483ChallengeController game
    )
    {
        Line Ask(int box) => NumberSentence.DragTo(SumOf(round)[box], box);

        // By box, what a right drop plays: box 0 praises and goes on to prompts[1], box 1 praises
        // and goes on to prompts[2], and the last box completes the round.
        var praise = prompts[1..].Select(PraiseThen).Append(round.Correct).ToArray();
        Offer(round, sum, line, [], box => praise[box], box => Patter.TryAgain + Ask(box));
        foreach (var (box, prompt) in prompts.Index())
        {
            // The wiggle counts boxes from one, while box counts from zero.
            prompt.Speech.Signal(() => game.BoxNumberWiggle(box + 1)).Say(Ask(box));
            var piece = round.Options[box].Object;
            // The second move is the mistake: the same piece on the next box, wrapping from the
            // last to the first. It is wrong there because the numbers of a sum differ.
            round.Turns.Add(
                new Turn(Move.Drag(piece, sum.Numbers[box]), Move.Drag(piece, sum.Numbers[(box + 1) % prompts.Length]))
            );
        }
        // The first box is asked for as part of the question, with the same wiggle and words as in
        // prompts[0].
        round.Question.After.Signal(() => game.BoxNumberWiggle(1)).Say(Ask(0));

        Section PraiseThen(Section prompt, int variety)
        {
            var section = round.Section("piece placed");
            section.Speech.Say(Patter.Praise(variety));
            section.Then(prompt);
            return section;
        }
    }

    private static void WriteFreely(StagedRound round, NumberSentence sum, NumberLine line)
    {
        Offer(
            round,
            sum,
            line,
            Enumerable.Range(1, NumberLine.Largest),
            _ => round.Correct,
            _ => Patter.TryAgain + FillTheBoxes
        );
        round.Question.Speech.Say(FillTheBoxes);
        round.Prompt.Speech.Clear().Say(FillTheBoxes);
        round.StillToDo = next => next < NumberSentence.Length - 1 ? FillTheBoxes : NumberSentence.LastBox;
        // The mistake uses the option offered last, which must lie outside the sum. For 4, 3, 7
        // that is 6, which is wrong in all three boxes.
        round.Turns.AddRange(
            sum.Numbers.Zip(
                round.Options,
                (box, option) => new Turn(Move.Drag(option.Object, box), Move.Drag(round.Options[^1].Object, box))
            )
        );
    }
}
