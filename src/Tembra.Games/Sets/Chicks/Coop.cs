/*
 * Builds the barn on a stage and hands its objects, sections and times to a
 * Game_186_ChallengeController, which runs the challenges. The constructor sets the stage's rules,
 * fills Rows and Mistakes, and then creates Game, whose data is read from both. The arrays by
 * position share one index: 0 to 5 for the upper row, 6 to 11 for the lower. WriteTurns and
 * ReadsTopRow work on a finished coop, scripting a round's turns and its closing speech.
 */
using Tembra.Games.Sets.Holes;

namespace Tembra.Games.Sets.Chicks;

/// <summary>
/// The barn of the chick games: twelve nests in two rows, the pattern under them, a hen who looks on, and the handle.
/// </summary>
public sealed class Coop
{
    public static readonly Line Story = new(
        "The hen likes her chicks to sit in a pattern!",
        "¡A la gallina le gusta que sus pollitos formen un patrón!"
    );

    private const int PerRow = ChickPatterns.Length / 2;
    private const float NestStep = 1.62f;
    /// <summary>
    /// Copies are scaled by ChickSize / OptionSize, 1.25 / 1.45 or about 0.86, so a chick is a
    /// little smaller in a nest than among the options.
    /// </summary>
    private const float ChickSize = 1.25f;
    private const float OptionSize = 1.45f;
    private static readonly float[] NestLevels = [3.15f, 0.5f];
    /// <summary>
    /// From a nest to its example picture. The upper row's pictures lie at 3.15 - 1.3 = 1.85, clear
    /// of the lower nests at 0.5.
    /// </summary>
    private static readonly Vector2 ToPattern = new(0, -1.3f);
    private static readonly Vector2 HenPlace = new(6.5f, 0.9f);
    private static readonly Vector2 HandlePlace = new(4.2f, -3.7f);

    private readonly Stage stage;

    public Coop(Stage stage)
    {
        this.stage = stage;
        stage.EndsWith(Kept.Question);
        stage.SetsRulesForHoles();
        stage.Key.RecordsThirdMistake = stage.Rules.IsGuidedPractice;
        stage.HowToPlay = new("Drag a chick into every nest.", "Arrastra un pollito a cada nido.");
        // The upper level comes first, which ReadsTopRow relies on when it takes the first PerRow
        // holes.
        var places = NestLevels.SelectMany(level => Layout.Row(level, NestStep * PerRow).Places(PerRow, 0)).ToArray();
        // Makes one object for each place in the order of places, so that a nest, its example, its
        // outline and its marker have the same index.
        SceneObject[] Row(Func<Vector2, SceneObject> make) => Array.ConvertAll(places, at => make(at));
        // The orders layer the barn from back to front: posts -9, roosts -8, markers -7, examples
        // -6, outlines -2, nests 2.
        stage.Prop(HenHouse.Posts, new Vector2(0, NestLevels[0]) + ToPattern, order: -9);
        foreach (var level in NestLevels)
            stage.Prop(HenHouse.Roost, new Vector2(0, level) + ToPattern, order: -8);
        Rows = stage.Each(round =>
            stage.OfferKinds(round, Layout.Row(-2.8f, width: 6), () => new Game_186_InteractionManager(), OptionSize)
        );
        Mistakes = stage.Each(round => round.Options.Select(_ => round.Section("wrong chick")).ToArray());
        // Describe reads Rows and Mistakes, so both must be filled before this. Game itself is
        // still unset while the initializer runs, so the helpers called here may use it only
        // inside callbacks that run later.
        Game = stage.Controller(
            new Game_186_ChallengeController
            {
                holes = Row(Nest),
                BottomLineObject = Row(Example),
                optOutline = Row(at => stage.Prop(Choices.Gap, at, order: -2).Hidden()),
                Shadow = Row(at => stage.Prop(HenHouse.Marker, at, order: -7).Unseen()),
                ChallengeData = stage.Each(Describe),
                buttonPromptTime = stage.Each(round =>
                    Asking(round, new("Pull the handle when you are done.", "Jala la palanca cuando termines.")).Start
                ),
                incorrectPromptTime = stage.Each(round => Correcting(round).Start),
                correctTime = stage.Each(round => round.Correct.Start),
                chickPrefab = stage.CopyTemplate(new PlacedCopy(), ChickSize / OptionSize),
                poofAnimObj = stage.PoofTemplate(),
                Hen = Hen(),
                HandleObj = Handle(),
                henStandClip = Sounds.Cluck,
                objFadeInclip = Sounds.Chirp,
                objPlacedClip = Sounds.Rustle,
                objPickupClip = Sounds.PickUp,
                buttonInOutClip = Sounds.SlideUp,
            }
        );
        // The nests hop one after another, 0.12 apart, each with the sound of its number: index 0
        // plays Count(1).
        foreach (var (index, nest) in Game.holes.Index())
            stage
                .Every(round => round.Correct.Before)
                .Play(nest, Motions.Hop)
                .Sound(Sounds.Count(index + 1))
                .Wait(0.12);
        // Seats the hen again after a right answer, since StartChallenge makes her stand up each
        // time.
        stage.Every(round => round.Correct.After).Trigger(Game.Hen, "Hen_SitIdle");
    }

    public Game_186_ChallengeController Game { get; }

    /// <summary>By round and nest, the option that belongs there.</summary>
    public StagedOption[][] Rows { get; }

    /// <summary>By round and option, what is said of a misplaced chick where the nests are filled one by one.</summary>
    public Section[][] Mistakes { get; }

    /// <summary>A turn for each nest, and the handle. The mistake is a wrong chick in the given nest.</summary>
    /// <param name="isJudgedAtOnce">False where a mistake shows only when the handle is pulled.</param>
    public void WriteTurns(StagedRound round, int erringNest, bool isJudgedAtOnce)
    {
        var pull = Move.Tap(Game.HandleObj);
        // Rows holds the right chick for each nest, so an erringNest that matches no index, such
        // as -1, gives a round without mistakes. When judged at once, a turn is made as soon as
        // IsSettled finds the right chick in its nest; otherwise the turn carries the pull as its
        // way to hand in.
        foreach (var (index, (chick, nest)) in Rows[round.Index].Zip(Game.holes).Index())
            round.Turns.Add(
                new Turn(Move.Drag(chick.Object, nest), index == erringNest ? round.Misplacing(chick, nest) : null)
                {
                    HandIn = isJudgedAtOnce ? null : pull,
                    WrongIsRecorded = !isJudgedAtOnce,
                    IsMade = isJudgedAtOnce ? () => Game.IsSettled(index) : null,
                }
            );
        // Both modes end with this pull, because the controller offers the handle once the row is
        // full, in guided challenges too.
        round.Turns.Add(new Turn(pull));
    }

    /// <summary>After the praise, every chick in the upper nests stands out as it is named.</summary>
    public void ReadsTopRow(StagedRound round)
    {
        // Clear drops what the speech held before, so anything else to be said here must be added
        // after this call.
        var speech = round.Correct.Speech.Clear().Say(Patter.Praise(stage.Scene.Number + round.Number));
        // Zip stops at the shorter side: with fewer than PerRow quantities, the remaining nests
        // are not named.
        foreach (var (nest, chick) in Game.holes.Take(PerRow).Zip(round.Lesson.Quantities))
        {
            var name = Wording.Named(chick.Thing);
            speech.Say(name).PicksOut([nest], name);
        }
        speech.Say(new Line("The pattern repeats.", "El patrón se repite."));
    }

    private static Section Asking(StagedRound round, Line line)
    {
        var section = round.Section("pull the handle", game => game.PromptFinished);
        section.Speech.Say(line);
        return section;
    }

    private Section Correcting(StagedRound round)
    {
        var section = round.Correction(
            new("Some chicks are in the wrong nest.", "Hay pollitos en el nido equivocado.")
        );
        // Game is read when the signal fires and not when the section is written, which happens
        // while Game is still being created.
        section.Before.Wait(0.6).Signal(() => Game.IncorrectAnsReaction(), "send the misplaced chicks home");
        return section;
    }

    /// <summary>
    /// The first two arrays go by option, the third by nest. The third must hold the options' own
    /// sprites, because OptionFor finds the chick for a nest by comparing sprites and gives -1 when
    /// none is equal.
    /// </summary>
    private Game_186_ChallengeData Describe(StagedRound round) =>
        new(
            [.. Mistakes[round.Index].Select(section => section.Start)],
            [
                .. round.Options.Select(option =>
                    option.Choice.Picture.Silhouette(Color.White.WithAlpha(0.85f)).Fitted(ChickSize, ChickSize)
                ),
            ],
            [.. Rows[round.Index].Select(option => option.Object.Picture().Sprite!)]
        );

    private SceneObject Nest(Vector2 at)
    {
        // The nest's picture is a separate prop. The hole returned below has only a place and
        // takes the copies, so switching a hole on or off does not touch the picture.
        stage.Prop(HenHouse.Nest, at, order: 2);
        return new SceneObject("Nest", stage.Play) { Position = at }.TakingCopies();
    }

    private SceneObject Example(Vector2 at)
    {
        // The gap only fills the place until UpdateInteractionOptionData sets the challenge's
        // sprite and makes the picture visible.
        var picture = stage.Prop(Choices.Gap, at + ToPattern, order: -6).Unseen();
        picture.Scale = new Vector2(0.52f);
        return picture;
    }

    private SceneObject Hen()
    {
        stage.Shelf(210, HenPlace, order: -8);
        stage.Prop(Mounting.Resized(HenHouse.Nest, 2.1f), HenPlace + Vector2.UnitY * 1.46f, order: 2);
        // With HenPlace at 0.9, the hen stands at 1.55 and her nest lies at 2.36. Her poses move
        // her from this standing place.
        var hen = stage.Prop(Pictures.Hen.Sprite.WithPivot(0.5f, 0), HenPlace + Vector2.UnitY * 0.65f, size: 1.9f);
        hen.Add(new Animator { States = CoopMoves.HenPoses });
        return hen;
    }

    private SceneObject Handle()
    {
        // The controller triggers HandlePull on the handle's parent and HandleIn or HandleOut on
        // its grandparent, so the order rail, hinge, handle must stay. The box hangs on the rail:
        // it comes and goes with the handle but does not turn with it.
        var rail = new SceneObject("Place of the handle", stage.Play) { Position = HandlePlace };
        var hinge = new SceneObject("Hinge", rail);
        var handle = stage.Prop(HenHouse.Lever, HandlePlace, parent: hinge).Touchable().Hidden();
        stage.Prop(HenHouse.LeverBox, HandlePlace, parent: rail, order: 1);
        // This is the component the chicks have too. It compares its owner with Game.HandleObj,
        // and on the handle a press checks the pattern where a chick would be dragged.
        handle.Add(new Game_186_InteractionManager());
        handle.Tag = FocusTags.ExtraOptionsOS;
        hinge.Add(new Animator { States = CoopMoves.Pulling });
        rail.Add(new Animator { States = CoopMoves.Rising, BlendTime = 0.01f });
        return handle;
    }
}
