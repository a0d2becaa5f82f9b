/*
 * Stages a first-sound game in which two chosen pictures sink into two shells. Adapted rewrites
 * the dealt round so that its right choices share a sound or, in the paired round, form two
 * couples of one sound apiece. Build then sets out shells, dolphin and options, and gives the
 * controller its sparkles, jump times and shake clips. The order of the four choices made in
 * Adapted matters later: the controller finds rivals by index, and Build picks the shells by it.
 */
using Tembra.Games.Challenge.Sets.PickAndFly;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Challenge.Game432;

/// <summary>
/// Under water, the child finds two pictures by their first sounds, and they sink into the dolphin's shells.
/// </summary>
public sealed class Game432Scene() : ChallengeScene(432, Setting.UnderWater, new FirstSounds(level: 2))
{
    private const int Paired = Game432ChallengeController.PairedChallenge;
    private static readonly Vector2[] Shells = [new(-3.4f, -2.4f), new(-0.5f, -2.4f)];

    public override Sprite Icon => Pictures.Dolphin;

    protected override Line Story =>
        new("The dolphin has two shells to fill!", "¡Las conchas de mar del delfín están vacías!");

    /// <summary>The dolphin swims beside the answers, so no dolphin is offered.</summary>
    protected override bool Suits(Round round, int challenge) => !round.Offers(Pictures.Dolphin);

    protected override Round Adapted(Round round, int challenge)
    {
        // Word lists keyed by first sound. SoundOf throws if a choice is in none of them, and
        // Partner throws if its list holds no second word.
        var words = SoundWords.First(this.OwnDealer());
        char SoundOf(Choice choice) => words.First(list => list.Value.Contains(choice.Value)).Key;
        Choice Partner(Choice choice) =>
            SoundWords.Starting(words[SoundOf(choice)].First(thing => thing != choice.Value), SoundOf(choice));

        var (first, sound) = (round.Right[0], SoundOf(round.Right[0]));
        if (challenge != Paired)
            return round with
            {
                Question = Says($"Find two that start with /{sound}/.", $"Busca dos que empiecen con /{sound}/."),
                Explanation = first.Naming + Partner(first).Naming,
                Right = [first, Partner(first)],
            };
        // Partner(other) needs a second word with that sound, so wrong choices whose list has one
        // word are passed over.
        var other = round.Wrong.First(choice => words[SoundOf(choice)].Length > 1);
        // With sounds A and B the order is A, B, B, A. The controller rules out index 3 minus the
        // pick, so picking 1 rules out 2, which has the same sound.
        return round with
        {
            Question = new("Now find two that start with different sounds.", "Ahora busca dos que empiecen distinto."),
            Explanation = new("Their first sounds are different.", "Empiezan con sonidos distintos."),
            Reminder = new("Those two start the same. Try another one.", "Esas dos empiezan igual. Prueba con otra."),
            Right = [first, other, Partner(other), Partner(first)],
        };
    }

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.LastRound);
        (stage.Rules.overrideCorrectIncorrectOptionCount, stage.Rules.totalCorrectOptionsInEachChallenge) = (false, 2);
        foreach (var shell in Shells)
            stage.Standing(Holders.Shell, shell - 1.2f * Vector2.UnitY, size: 2.8f);
        var dolphin = stage
            .Prop(Pictures.Dolphin.Sprite.Resting(Posture.Floats), new Vector2(3.1f, -1), size: 2.4f)
            .Animated(Motions.Bob, Motions.Spin);
        // The paired round keeps the order from Adapted, because rivals are found by index and a
        // shuffle would rule out the wrong picture.
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.Bubble,
                Layout = Layout.Arc(y: 1.6f, rise: 0.8f),
                Motion = Motions.Bob,
                InLessonOrder = round => round.Number == Paired,
            }
        );
        var last = stage.Rounds[Paired - 1];
        var game = stage.Controller(
            new Game432ChallengeController
            {
                Sparkles = stage.SparklesAtOptions(),
                Opp5JumpTimings = last.JumpTimings(),
                RefAnimator = stage.Play.Add(
                    new Animator { States = new AnimationSet().With([.. last.Options.Select(Shake)]) }
                ),
            }
        );

        // The index counts right options. An ordinary round has 0 and 1, one per shell. In the
        // paired round 0 and 3 go left, 1 and 2 go right, so two picks of different sounds land in
        // different shells.
        foreach (var round in stage.Rounds)
        foreach (var (index, option) in round.Options.Where(option => option.IsRight).Index())
            stage.FliesTo(round, option, Shells[index is 1 or 2 ? 1 : 0] + 0.2f * Vector2.UnitY, size: 1.5f);
        last.Correct.Before.Signal(() => game.FadeOptions(option => !option.IsCorrect, 0.3, 0), "clear the others");
        last.IsPlayedBy(last.Options.Take(2), mistake: last.Options[^1]);
        // The last pair lies in the shells.
        stage.Exhibits(stage.Rounds.SkipLast(1).Select(round => round.Answers), new Vector2(0, 1.7f), step: 2.7f);
        stage.Every(round => round.Correct.Before).Sound(Sounds.Bubbles).Trigger(dolphin, Motions.Spin.Name);
    }

    /// <summary>
    /// The clip bears the option's name because OnWrong uses that name as the trigger. The option
    /// must already have a parent and grandparent, whose names form the path.
    /// </summary>
    private static AnimationClip Shake(StagedOption option) =>
        new AnimationClip(option.Object.Name, 0.5f).Rotate(
            $"{option.Object.Parent!.Parent!.Name}/{option.Object.Parent.Name}/{option.Object.Name}",
            (0, 0),
            (0.12f, 10),
            (0.34f, -10),
            (0.5f, 0)
        );
}
