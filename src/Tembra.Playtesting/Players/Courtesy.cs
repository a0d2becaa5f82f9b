/*
 * Gathers faults in two ways: by listening to the mixer for as long as the game lasts, and by
 * checks that are called while the child waits. Listen keeps when each voice clip begins and when
 * the latest one ends, and the checks measure silence and judge reminders by those times. Look has
 * to run frame by frame, as it times how long a lit button stays unready. HasTappedHost runs the
 * game on by itself. Apart from words after the star, nothing is judged unless the course is a
 * ChallengeController.
 */
using Tembra.Headless;

namespace Tembra.Playtesting.Players;

/// <summary>
/// What a child who thinks before every move should not have met: a host who never asks again, is deaf or forgets the
/// lit button, one that only looks ready, and words after the star.
/// </summary>
internal sealed class Courtesy
{
    private const double Slack = 1.5;

    /// <summary>A page of a story that opens a game may be looked at for longer.</summary>
    public const double LongestIntroduction = 15;
    private const double LongestUnready = 1.5;
    private const double AnswerTime = 1;
    private const int HostTaps = 2;
    private const float Bright = 0.95f;

    private readonly Playtester tester;
    private readonly List<string> faults = [];
    private readonly HashSet<string> reported = [];
    private readonly List<(double At, string Words)> heard = [];
    private double? unreadySince;
    private int tapsOnHost;
    private int lastRoundOfTap = -1;
    /// <summary>
    /// When the latest voice clip ends, which lies ahead of the clock while it still speaks.
    /// </summary>
    private double lastWord;
    private string lastWords = "";

    public Courtesy(Playtester tester)
    {
        this.tester = tester;
        AudioMixer.Current.Started += Listen;
    }

    public IReadOnlyList<string> Faults => faults;

    private ChallengeController? Game => tester.Course as ChallengeController;
    private int Round => tester.Course.ChallengeId;

    /// <summary>Called in every frame while the child thinks.</summary>
    public void Look()
    {
        if (Game is not { challengeCompleted: false } || Round == 0 || GreenButton() is not { } button)
        {
            unreadySince = null;
            return;
        }
        // The collider must be on in any case. A StageButton then decides alone, and only without
        // one do the game's options or an open Tappable count.
        var isReady =
            button.GetInParent<Collider>() is { Enabled: true }
            && (
                button.GetInParent<StageButton>()?.Interactable
                ?? (StaticGameValues.CanClickGameOptions || button.Get<Tappable>()?.IsOpen == true)
            );
        // Keeps the first unready moment until the button is ready again. While it is null the
        // comparison below is false. A button unready since 10 s is reported once 11.5 s have
        // passed.
        unreadySince = isReady ? null : unreadySince ?? Clock.RealTime;
        if (Clock.RealTime - unreadySince > LongestUnready)
            Report("shows a bright green button that takes no press");
    }

    /// <summary>The child has waited for so long without a move.</summary>
    public void Hesitated(double seconds)
    {
        // Speech breaks the silence: after a wait of 12 s whose last word ended 4 s ago, it is 4
        // s. It is negative while a voice speaks.
        var silence = Math.Min(seconds, Clock.RealTime - lastWord);
        if (
            Game is { canStartWaitForAnswer: true, PlayRules.RemindsIdleChild: true, Rules.IsCheckUp: false } game
            && silence > (Round > 0 ? game.Rules.firstPromptDuration : LongestIntroduction) + Slack
        )
            Report(
                $"does not ask a child again who waits for {silence:0} s after \"{game.timeLineControllerInstance.playableDirector.LastSignal?.Name}\""
            );
    }

    /// <summary>The child has heard whatever the game says to one who has done nothing since the given time.</summary>
    public void Reminded(double since)
    {
        if (
            Game is { StandsOpen: true, challengeCompleted: false, Rules.IsCheckUp: false }
            && Round > 0
            && lastWord > since
            && GreenButton() is not null
            && !tester.Lesson.Right.Concat(tester.Lesson.Wrong).Any(choice => choice.Picture == Controls.GreenButton)
            && !Patter.NamesGreenButton(lastWords)
        )
            Report($"ends its reminder with \"{lastWords}\" though the green button is lit");
        // Only lines that began after the prompt was due count, so the question itself may name
        // the task. If none is found, Find gives a tuple whose Words are null, and the pattern
        // fails.
        if (
            HasOnlyToPress()
            && heard.Find(said =>
                said.At > since + Game!.Rules.firstPromptDuration && !Patter.NamesGreenButton(said.Words)
            )
                is { Words: { } task }
        )
            Report($"asks \"{task}\" though every place is filled");
    }

    /// <summary>Every place that the answer needs holds something, and the green button is next.</summary>
    private bool HasOnlyToPress()
    {
        if (
            Game is not { Rules.IsCheckUp: false }
            || Round == 0
            || tester.IsEnding
            || tester.OpenTurn?.Right is not { Way: null } press
            || GreenButton() is null
        )
            return false;
        // Challenges count from 1 and Rounds from 0. Turns onto A and B before the press qualify,
        // but two onto A do not, nor does a turn without a target.
        var places = World
            .Find<AnswerKey>()!
            .Rounds[Round - 1]
            .TakeWhile(turn => turn.Right.Thing != press.Thing)
            .Select(turn => turn.Right.Onto)
            .ToList();
        return places.Count > 0 && !places.Contains(null) && places.Distinct().Count() == places.Count;
    }

    /// <summary>Taps the host once in each of the first rounds, and hears the question again.</summary>
    public bool HasTappedHost(TestHost screen)
    {
        if (
            tapsOnHost >= HostTaps
            || Round == lastRoundOfTap
            || Clock.RealTime < lastWord
            || Game is not { ListensToHostTap: true, Rules.IsCheckUp: false }
            || World.Find<HostController>()?.Get<Collider>() is not { Enabled: true } body
        )
            return false;
        (tapsOnHost, lastRoundOfTap) = (tapsOnHost + 1, Round);
        // Listen moves lastWord on during the run below if a voice begins. The host was silent
        // before the tap, so an unchanged value means no answer.
        var before = lastWord;
        screen.TapAt(Camera.WorldToStage(body.Bounds.Center));
        screen.Run(AnswerTime);
        if (lastWord == before)
            Report("has a host who does not answer a tap");
        return true;
    }

    /// <summary>
    /// The lit button is known by its sprite's name, with the off and pressed faces ruled out. One
    /// that is still fading in, at an opacity of 0.9 for instance, does not count.
    /// </summary>
    private static SceneObject? GreenButton() =>
        World
            .FindAll<SpriteRenderer>()
            .Find(picture =>
                picture.Sprite is { } face
                && face.Name.StartsWith(Controls.GreenButton.Name, StringComparison.Ordinal)
                && !face.Name.StartsWith(Controls.GreenButtonOff.Name, StringComparison.Ordinal)
                && !face.Name.StartsWith(Controls.GreenButtonPressed.Name, StringComparison.Ordinal)
                && picture.Owner.WorldOpacity * picture.Alpha > Bright
                && picture.Owner.WorldScale.X > 0
                && picture.Owner.GetInParent<Collider>() is not null
                && Screen.Bounds.Contains(picture.Owner.Position)
            )
            ?.Owner;

    private void Listen(AudioSource source, AudioClip clip)
    {
        if (clip is not VoiceClip || tester.IsOver)
            return;
        (lastWords, lastWord) = (clip.Name, Clock.RealTime + clip.Length);
        heard.Add((Clock.RealTime, clip.Name));
        if (tester.Record.percentage != "")
            Report($"says \"{clip.Name}\" after the star");
    }

    private void Report(string what)
    {
        // The first word and the round make the key, such as "asks3", so faults that begin with
        // the same word are listed once a round.
        if (reported.Add(what.Split(' ')[0] + Round))
            faults.Add($"{what} in challenge {Round}");
    }
}
