/*
 * Stages a listen-and-repeat game in which three players sound a tune and the child taps them in
 * the same order. Build turns every round's tune into a list of option indexes, hands these with
 * the sounds to Game_400ChallengeController, and writes the intro, the ending and the rounds on
 * the timeline. WriteRound gets the same index lists, so that what is heard, what lights up and
 * what the controller expects agree. Arrays by round and option must keep the stage's own order.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Challenge.Sets.OrderedLights;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Challenge.Sets.OrderedLights.LightsController;

namespace Tembra.Games.Challenge.Game400;

/// <summary>
/// In a cave, a drum, a bell and a frog play a tune, and the child is its echo. The music wakes a bat.
/// </summary>
public sealed class Game400Scene() : ChallengeScene(400, Setting.Cave, new EchoTunes(level: 1))
{
    private const double Beat = 0.8;
    private const float NoteStep = 1.6f;

    private static readonly Vector2 Staff = new(0, 1.7f);

    /// <summary>By player.</summary>
    private static readonly AudioClip[] Voices =
    [
        Sounds.Drum.ToRecognise(),
        Sounds.Bell.ToRecognise(),
        Sounds.Ribbit.ToRecognise(),
    ];

    private static readonly Sprite Light = Drawn.Sprite(
        "ring of sound",
        s =>
        {
            s.Edge(Disc(0, 0, 104), Paints.Lemon.Alpha(0.4f), 18);
            s.Edge(Disc(0, 0, 100), Paints.Lemon, 7);
        }
    );

    public override Sprite Icon => Pictures.Drum;

    protected override Character Host => Character.Zuvo;

    protected override Line Story =>
        new("This cave has lost its echo. You can be the echo!", "Esta cueva perdió su eco. ¡Tú puedes ser el eco!");

    /// <summary>Whatever has a part in the tune is a right answer.</summary>
    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Right = Choices.Of(TuneOf(round).Distinct()),
            Wrong = Choices.Of(EchoTunes.Players.Except(TuneOf(round))),
        };

    protected override void Build(Stage stage)
    {
        stage.HowToPlay = new("Tap them in the same order.", "Tócalos en el mismo orden.");
        stage.OwnSubjects();
        stage.Options(
            new()
            {
                IsBare = true,
                Size = new(2.2f),
                Layout = Layout.Ground(-3.3f),
                Mark = _ => Light,
                Input = () => new Game_400InteractionManager(),
            }
        );

        // For every round, the tune as positions among its options, repeats included: a tune of A,
        // B, A with options B, A, C becomes 1, 0, 1. Adapted makes every player in the tune a
        // right choice, because FindIndex would give -1 for one that is not on offer.
        var orders = stage.Each(round =>
            TuneOf(round.Lesson)
                .Select(player => round.Options.FindIndex(option => option.Choice.Value == player))
                .ToArray()
        );
        // One parent holds the three players of the intro, so a single fade hides them before the
        // rounds and a single one brings them back after the wish.
        var (demo, poof) = (new SceneObject("Demonstration", stage.Play), Fx.Poof.CreateHidden());
        (poof.Owner.Position, poof.Area, poof.Burst) = (new Vector2(0, -2.2f), new Vector2(6, 1), 40);
        // The sounds go by round and option place, not by player, since the controller looks them
        // up with ChallengeId - 1 and the index of the tapped option.
        var game = stage.Controller(
            new Game_400ChallengeController
            {
                hostHelper = stage
                    .Prop(Pictures.Bat, new Vector2(0, 1), size: 3.2f, stage.Backdrop)
                    .Animated(Motions.Bounce)
                    .Hidden(),
                avatar = stage.Cast.AvatarFront,
                host = stage.Cast.Host.Owner,
                poof = poof.Owner,
                demo = demo,
                stars = stage.WishingStars(
                    () => new Game_400InteractionManager(),
                    new(-3.4f, 2.4f),
                    new(0, 3.9f),
                    new(3.4f, 2.4f)
                ),
                voices = stage.Each(round =>
                    round.Options.Select(option => VoiceOf((Thing)option.Choice.Value)).ToArray()
                ),
                endGameWaitTime = 8,
                jumpToTime = stage.Ending.Start,
                endGameAudioToPlay = Sounds.Magic,
                SequenceIdOfOptions = Array.ConvertAll(orders, order => new optionIdOfOptions(order)),
            }
        );
        stage.Intro.End = game.IntroFinished;
        // The stars shine on after the wish.
        stage
            .WaitsForAStar(game)
            .Before.Hide(stage.Rounds[^1].Group)
            .Signal(() => game.FadeAllOptions(0.4), "the players rest")
            .Show(demo)
            .Fade(demo, 1)
            .Say(new("The cave has its echo again!", "¡La cueva recuperó su eco!"));
        stage
            .Ending.Before.Sound(Sounds.Squeak)
            .Say(new("A bat woke up to hear your music!", "¡Un murciélago despertó para oír tu música!"));

        // Places 0, 1 and 2 stand at x -3.4, 0 and 3.4. Each sounds the clip at its own place in
        // Voices, which must therefore follow the order of Players.
        foreach (var (place, player) in EchoTunes.Players.Index())
        {
            var prop = stage.Standing(player, new Vector2(3.4f * (place - 1), -3.3f), size: 2.2f, demo);
            stage.Intro.After.Demonstrate(Move.Tap(prop)).Play(prop, Motions.Hop).Sound(Voices[place]).Wait(Beat);
        }
        stage.Intro.After.Show(poof.Owner).Sound(Sounds.Poof).Fade(demo, 0).Wait(Beat);

        foreach (var (round, order) in stage.Rounds.Zip(orders))
            WriteRound(stage, round, order);
    }

    /// <summary>
    /// A thing that is not among Players would give the index -1 and throw.
    /// </summary>
    private static AudioClip VoiceOf(Thing player) => Voices[EchoTunes.Players.ToList().IndexOf(player)];

    private static Thing[] TuneOf(Round round) => [.. round.Quantities.Select(note => note.Thing)];

    private static void WriteRound(Stage stage, StagedRound round, int[] order)
    {
        var tune = TuneOf(round.Lesson);
        stage.Board(
            (int)((tune.Length * NoteStep + 0.5f) * Screen.PixelsPerUnit),
            160,
            Staff,
            parent: round.Group,
            order: -9
        );
        // Writes the tune once into two sections, so that the same notes play with the question
        // and after a right answer.
        var playing = Steps.Together([round.Question.Before.Wait(Beat), round.Correct.Before.Wait(Beat)]);
        foreach (var (beat, player) in tune.Index())
        {
            // Centres the notes on the staff: three of them sit at x -1.6, 0 and 1.6. Dividing by
            // 2f keeps the half steps that an even number of notes needs.
            var note = stage.Prop(
                player,
                Staff + Vector2.UnitX * NoteStep * (beat - (tune.Length - 1) / 2f),
                size: 1.35f,
                round.Group
            );
            playing
                .Play(note, Motions.Hop)
                .Play(round.Options[order[beat]].Object, Motions.Pulse)
                .Sound(VoiceOf(player))
                .Wait(Beat);
        }

        var again = round.Correction(Line.Empty);
        round.Options.ForEach(option => option.Data.overrideQuestionTimeOnTimeline = again.Start);
        // The remainder wraps round at the end: with three options, the one after option 2 is 3 %
        // 3 = 0.
        Move Tap(int option) => Move.Tap(round.Options[option % round.Options.Count].Object);
        // Empties the list first, since AddRange would only append the tune to turns already
        // there.
        round.Turns.Clear();
        round.Turns.AddRange(
            order.Select(
                (option, beat) => new Turn(Tap(option), beat == 1 ? Tap(option + 1) : null) { WrongStartsOver = true }
            )
        );
    }
}
