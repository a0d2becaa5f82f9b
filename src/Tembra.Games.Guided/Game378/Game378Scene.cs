/*
 * Sets out an addition game on the moon: ten blue blocks, and beside them 5, 2 or 4 orange ones,
 * taken from Ones by round. Build makes the wall, pile, question card and orange towers, then
 * hands them to the controller, which fades, swaps and activates them by challenge. In the third
 * round the orange blocks start inactive: a block let go away from the pile makes the controller
 * lay the next one, and the last to land moves play on to the section that asks for the sum.
 * Speech and prompts are therefore set up differently for that round.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Kit.Pieces;
using static Tembra.Games.Guided.Game378.GP_Game_378ChallengeController;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Guided.Game378;

/// <summary>
/// On the moon, a wall of ten blue blocks gets some orange ones beside it, and the child tells how many there are in
/// all.
/// </summary>
public sealed class Game378Scene() : GuidedScene(378, Setting.Moon, new TenAndSomeMore(level: 2))
{
    private const int Ten = 10;
    private const float Ground = -1.45f;
    /// <summary>
    /// Height of one layer, shared by the blue wall and the orange towers, so that both line up
    /// layer by layer from Ground.
    /// </summary>
    private const float Course = 0.79f;
    /// <summary>
    /// Orange blocks by round; the length is also the round count. The building round has to stay
    /// the last one, because the code below takes its blocks with ^1 while the controller compares
    /// with BuildingChallenge. The field stands above MoonBase, whose painter reads it, as static
    /// fields are initialised from top to bottom.
    /// </summary>
    private static readonly int[] Ones = [5, 2, 4];
    private static readonly Vector2 PilePlace = new(3.75f, -0.4f);
    private static readonly Line InAll = new("How many blocks are there in all?", "¿Cuántos bloques hay en total?");

    /// <summary>What is built of all those blocks in the end.</summary>
    private static readonly Sprite MoonBase = Composed.Painted(
        "moon base",
        330,
        290,
        canvas =>
        {
            const float Block = 52;
            var s = new Sketch(canvas);
            s.Bold(Forms.Arch(0, -14, 150, 110), 0xBFE6FF, 5);
            s.Line("M-73-70H73M-36-16Q-34-88 0-122Q34-88 36-16", Ink.White, 4);
            s.Line("M0-124V-140", Paints.Steel, 5);
            s.Bold(Forms.Arch(0, -14, 44, 58), Ink.Dusk, 4);
            // Rows are counted from the bottom while y grows downwards, which gives 116, 64 and
            // 12. Taking off (blocks - 1) / 2 centres a row: five blocks lie from -104 to 104, the
            // four orange ones from -78 to 78.
            foreach (var (row, blocks) in ((int, int)[])[(0, Ten / 2), (1, Ten / 2), (2, Ones[^1])])
                for (var place = 0; place < blocks; place++)
                    canvas.DrawFitted(
                        CubeProps.Cube(row == 2 ? Hue.Orange : Hue.Blue),
                        Composed.Around((place - (blocks - 1) / 2f) * Block, 116 - row * Block, Block, Block)
                    );
        }
    );

    public override Sprite Icon => Groups.Rows(CubeProps.Cube(Hue.Blue), 4, perRow: 2);
    protected override Line Story =>
        new("We are building a base on the moon!", "¡Estamos construyendo una base en la luna!");
    protected override int RoundCount => Ones.Length;

    /// <summary>
    /// Challenges count from 1 and Ones from 0, so the right answers have to be 15, 12 and 14, in
    /// this order, to match the blocks on show.
    /// </summary>
    protected override bool Suits(Round round, int challenge) => (int)round.Right[0].Value == Ten + Ones[challenge - 1];

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        var building = stage.Rounds[BuildingChallenge - 1];
        // Two to a row make five layers, fitted into a height of 5 * 0.79 = 3.95. With the pivot
        // at the foot, the wall can be placed straight on Ground.
        var wall = Groups
            .Rows(CubeProps.Cube(Hue.Blue), Ten, perRow: 2)
            .Fitted(5 * Course, 5 * Course)
            .WithPivot(0.5f, 0);
        var (blue, pile) = (
            stage.Prop(wall, new Vector2(-1, Ground)),
            stage.Pile(PilePlace, building.Group, Hue.Orange)
        );
        var (inHand, question) = (
            stage.LooseCube(Hue.Orange, PilePlace),
            stage.Prop(Sum(Ones[0]), new Vector2(-0.2f, 3.55f)).HeldUp(stage)
        );
        (inHand.Picture().Enabled, blue.Picture().Alpha) = (false, 0);
        // One tower per round, in the order of Ones and from the lowest block up; AddCube lays
        // them in that same order.
        var blocks = stage.Each(round =>
            Enumerable.Range(0, Ones[round.Index]).Select(height => Block(stage, round, height)).ToArray()
        );
        // The controller switches this handle's collider off with the last block, and HasCube
        // reads the same collider, so the pile then has no more to give.
        var handle = pile.Handle(
            PilePlace,
            new Vector2(2.6f),
            new GP_Game_378InteractionManager { optionType = GameCategory.DragDrop }
        );
        // Made before the controller, which needs its start time: AddCube continues there when the
        // last block has landed.
        var asking = building.Section("question after building", game => game.QuestionFinished);
        var game = stage.Controller(
            new GP_Game_378ChallengeController
            {
                questionSR = question.Picture(),
                blueBlocksSR = blue.Picture(),
                orangePileSR = pile.Picture(),
                orangePileCollider = handle.Require<Collider>(),
                orangeBlock = inHand,
                questionAfterBuilding = asking.Start,
                oppData = [.. Ones.Zip(blocks, (ones, tower) => new OppData(Sum(ones), tower))],
            }
        );
        stage.Options(
            new()
            {
                On = Holders.Stone,
                Size = new(2.6f, 2),
                Layout = Layout.Ground(y: -3.9f),
                Input = () => new GP_Game_378InteractionManager(),
            }
        );
        stage.Reunites([MoonBase], level: -2.7f, size: 4.6f);
        stage.Reunites(stage.Found(), level: -4.5f, step: 1.8f, size: 1.6f);
        stage.Intro.After.Signal(game.SwitchToSecondMouthResolver);
        stage.Ending.Before.Signal(game.SwitchToFirstMouthResolver);
        foreach (var round in stage.Rounds)
        {
            var (english, spanish) = (English(Ones[round.Index]), Spanish(Ones[round.Index]));
            // Fades in the question with this round's orange blocks, and in challenge 1 the blue
            // wall too. Blocks still to be laid are inactive and stay out of sight.
            round.Question.Before.Signal(() => game.FadeQuestionAndOrnageBlocks(1));
            var solved = Sum(Ones[round.Index], $"{Ten + Ones[round.Index]}");
            round.FillsGap(() => question.Picture().Sprite = solved, at: question);
            // Question and prompt get the same words. The building round asks for the blocks and
            // leaves the sum to its later section. The hint is added to the prompt only after
            // this, since Clear would otherwise remove it.
            Steps
                .Together([round.Question.Speech, round.Prompt.Speech])
                .Clear()
                .Say(
                    new Line("Here are ten blue blocks.", "Aquí hay diez bloques azules.")
                        + (
                            round == building
                                ? LayThem(Ones[round.Index])
                                : new Line($"And {english} orange blocks.", $"Y {spanish} bloques anaranjados.") + InAll
                        )
                );
            round.Prompt.Speech.Say(round.Lesson.Hint);
        }

        // In the building round the options wait for this section, so that no sum can be answered
        // while blocks are still missing.
        asking.Speech.BringsOptionsOn(building).Say(InAll);
        var laying = handle.Require<GP_Game_378InteractionManager>();
        building.PromptsInstead(LayThem(Ones[building.Index]), when: () => laying.CanBeDragged);
        // Once all blocks stand, PlayMessagePrompt turns to the failed prompt, so this one has to
        // ask for the sum and no longer for blocks.
        building.FailedPrompt.Speech.Clear().Say(InAll + building.Lesson.Hint);
        building.Question.After.Demonstrate(Move.Drag(handle, blocks[^1][0].Owner));
        // One drag for each block to be laid, four in this round, from the lowest up.
        stage.ComesFirst(
            building,
            blocks[^1].Select(block => Move.Drag(handle, block.Owner)),
            () => laying.CanBeDragged
        );
    }

    private static Line LayThem(int count) =>
        new(
            $"Drag {English(count)} orange blocks next to them.",
            $"Arrastra {Spanish(count)} bloques anaranjados a su lado."
        );

    /// <summary>On a card so wide that its posts stand clear of the blocks.</summary>
    private static Sprite Sum(int ones, string total = "?") =>
        Cards.Blank(Hue.Purple, 520, 130).With($"{Ten} + {ones} = {total}");

    /// <summary>Those of round 1 outlast it, and those that the child adds wait unseen.</summary>
    private static SpriteRenderer Block(Stage stage, StagedRound round, int height)
    {
        var block = stage.Prop(
            CubeProps.Cube(Hue.Orange),
            new Vector2(0.7f, Ground + (height + 0.5f) * Course),
            size: 0.94f * Course,
            round.Number == 1 ? null : round.Group
        );
        // Active also records which blocks have been laid: AddCube sets it on landing,
        // PlayMessagePrompt checks it on all of them, and OnLost fades in those without it.
        block.Active = round.Number != BuildingChallenge;
        return block.Picture();
    }
}
