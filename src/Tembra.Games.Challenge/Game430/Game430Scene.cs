/*
 * Builds a stage with one xylophone, whose keys serve every round, and a sheet of notes for each
 * round's tune. Build offers the keys as options, then writes each tune note by note into the
 * speech of the question, the prompts and the skip, with the key lighting up, its sound playing
 * and its note pulsing. Lists of keys, lights and notes are matched by index, so their order has
 * to be kept. A waiting crab for each round gives way to a dancing one in the same spot when the
 * round is solved.
 */
using Game = Tembra.Games.Challenge.Game430.Game_430_ChallengeController;

namespace Tembra.Games.Challenge.Game430;

/// <summary>By the lagoon, the child plays tunes on a xylophone, and each one sets another crab dancing.</summary>
public sealed class Game430Scene() : ChallengeScene(430, Setting.Lagoon, new PlayingATune())
{
    private const int ShortTune = 3;
    /// <summary>
    /// A little longer than a key stays lit, so that a note played twice running shows as two
    /// flashes and not as one long one.
    /// </summary>
    private const double Beat = Game.HighlightTime + 0.2;
    /// <summary>
    /// The pace at which a solved tune is played back. Three notes take 0.6 seconds of waiting
    /// first and then 0.3 each, 1.5 in all.
    /// </summary>
    private const double QuickBeat = 0.3;

    private static readonly Vector2 Sheet = new(0, 2.85f);
    private static readonly Line YourTurn = new("Now you play it.", "Ahora tócala tú.");

    /// <summary>
    /// The keys at 0 and 1 are equal, so the loop has no jump. Tilt and sideways step change over
    /// together at 0.5, with a small hop between.
    /// </summary>
    private static readonly AnimationClip Dancing = new AnimationClip("dancing", 1, ClipEnd.Loop)
        .Rotate("", (0, -8), (0.5f, 8), (1, -8))
        .Move("", (0, 0.1f, 0), (0.25f, 0, 0.1f), (0.5f, -0.1f, 0), (0.75f, 0, 0.1f), (1, 0.1f, 0));

    public override Sprite Icon => Pictures.Xylophone;
    protected override Line Story => new("The crabs want to dance!", "¡Los cangrejos quieren bailar!");

    protected override void Build(Stage stage)
    {
        var rules = stage.Rules;
        (rules.overrideCorrectIncorrectOptionCount, rules.totalCorrectOptionsInEachChallenge) = (false, ShortTune);
        rules.firstPromptDuration = 10;
        stage.EndsWith(Kept.Answers);
        // The same keys are offered in every round, so fading them after one would take them from
        // the next.
        stage.NeverFadesOptions();

        var game = stage.Controller(
            new Game
            {
                keySparkles = Fx.Sparkle.Create(),
                instrumentSparkles = Fx.StarBurst.At(Xylophone.Middle),
                soviController = stage.Cast.Host.Owner.Require<HostController>(),
            }
        );
        stage.Prop(Xylophone.Frame, Xylophone.Middle, order: -8);
        SceneObject[] keys = [.. Enumerable.Range(0, TuneNote.Count).Select(key => Key(stage, key))];
        // One light for each key at the same index, laid over its bar through OnKey so that the
        // two cover each other.
        SceneObject[] lights =
        [
            .. keys.Select((_, key) => OnKey(stage, Xylophone.Light(key), key, order: 20).Hidden()),
        ];

        foreach (var round in stage.Rounds)
        {
            var notes = WriteSheet(stage, round);
            // The value of a choice is the index of its key, from 0. The notes of the tune are
            // offered first and in playing order, which the sample turns below rely on. No option
            // is marked correct in its data, since a key may be right at one point of a tune and
            // wrong at another.
            foreach (var choice in round.Lesson.Right.Concat(round.Lesson.Wrong))
                round.Offer(keys[(int)choice.Value], choice, isRight: true).Data.isCorrect = false;
            round.Turns.AddRange(
                round
                    .Options.Take(notes.Length)
                    .Select(option => new Turn(Move.Tap(option.Object), Move.Tap(round.Options[^1].Object))
                    {
                        WrongStartsOver = true,
                    })
            );

            // A tune that has been begun is neither undone nor shown from its start again.
            round.Prompt.Speech.Clear().Say(round.Lesson.Question);
            round
                .FailedPrompt.Speech.Clear()
                .Say(new Line("That was a different note. Listen again.", "Esa era otra nota. Escucha otra vez."));
            round.Skip.Speech.Clear().Say(Patter.Together);
            // Leaves the sound of the last tap time to die away before the tune is played back.
            round.Correct.Before.Wait(2 * QuickBeat);
            // Steps added here go to all four speeches at once. They are appended, so the lines
            // said above come before the tune, and those added after the loop follow it.
            var showing = Steps.Together([
                round.Question.Speech,
                round.Prompt.Speech,
                round.FailedPrompt.Speech,
                round.Skip.Speech,
            ]);
            // Each key is paired with its picture on the sheet by position. The loop variable is
            // new in each pass, so every signal keeps its own key.
            foreach (var (key, note) in round.Lesson.Right.Select(choice => (int)choice.Value).Zip(notes))
            {
                showing
                    .Signal(() => game.HighlightKey(lights[key]))
                    .Sound(NoteOf(key))
                    .Play(note, Motions.Pulse)
                    .Wait(Beat);
                round.Correct.Before.Sound(NoteOf(key)).Play(note, Motions.Hop).Wait(QuickBeat);
            }
            round.Question.Speech.Say(YourTurn);
            Steps.Together([round.Prompt.Speech, round.FailedPrompt.Speech]).Say(round.Lesson.Hint);
            // The input opens only after the whole tune has been shown again, so that the child
            // does not play over it.
            round.FailedPrompt.After.Signal(game.AcceptOptionInput);
        }

        var waiting = stage.Each(round => Crab(stage, round, Motions.Breathe));
        foreach (var round in stage.Rounds)
        {
            // Starting at a later round must not leave earlier crabs waiting: for index 2, the
            // crabs at 0 and 1 are switched off.
            round.Prepare(() => Array.ForEach(waiting[..round.Index], crab => crab.Active = false));
            round.Solved.After.Hide(waiting[round.Index]);
        }
        // The dancer is made by the same method as the waiting crab, so it stands exactly where
        // that one was hidden.
        stage.Earns(round => Crab(stage, round, Dancing), Sounds.Boing);
    }

    private static SceneObject Crab(Stage stage, StagedRound round, AnimationClip resting) =>
        stage.Standing(Pictures.Crab, new(stage.InRow(round, 1.5f), -3.85f), size: 0.9f).Animated(resting);

    /// <summary>
    /// Keys count from 0 and the sounds from 1, so key 0 plays sound 1.
    /// </summary>
    private static AudioClip NoteOf(int key) => Sounds.Count(key + 1).ToRecognise();

    private static SceneObject Key(Stage stage, int key) =>
        OnKey(stage, Xylophone.Bar(key), key, order: 0)
            .AsOption(new Game_430_InteractionManager { keySparkles = Fx.Sparkle.Create(), keyNote = NoteOf(key) });

    /// <summary>
    /// A picture in a key's place, with its pivot so far to the right that the sparkles play on its middle.
    /// </summary>
    private static SceneObject OnKey(Stage stage, Sprite picture, int key, int order) =>
        stage.Prop(
            picture.WithPivot(0.5f + Game.SparkleOffset / picture.Size.X, 0.5f),
            Xylophone.PlaceOf(key) + Vector2.UnitX * Game.SparkleOffset,
            order: order
        );

    private static SceneObject[] WriteSheet(Stage stage, StagedRound round)
    {
        var tune = round.Lesson.Right;
        // The board grows by 112 for each note: three notes make it 386 wide.
        var sheet = stage.Board(112 * tune.Count + 50, 140, Sheet, parent: round.Group, order: -6);
        // The notes are centred on the sheet. Three of them lie at x = -1.4, 0 and 1.4; four lie
        // at -2.1, -0.7, 0.7 and 2.1, which is why the division must not be done in whole numbers.
        SceneObject[] notes =
        [
            .. tune.Select(
                (note, place) =>
                    stage.Prop(
                        note.Picture,
                        Sheet + Vector2.UnitX * 1.4f * (place - (tune.Count - 1) / 2f),
                        size: 1.15f,
                        sheet
                    )
            ),
        ];
        // The ticks are in the order of the notes. Each is a child of its note and so moves along
        // when that note pulses or hops.
        sheet.Add(
            new SongSheet
            {
                Game = stage.Game,
                Ticks =
                [
                    .. notes.Select(note =>
                        stage
                            .Prop(
                                Controls.Tick,
                                note.Position + new Vector2(0.42f, -0.42f),
                                size: 0.55f,
                                note,
                                order: 1
                            )
                            .Hidden()
                    ),
                ],
            }
        );
        return notes;
    }
}
