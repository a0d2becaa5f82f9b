using Tembra.Games.Sets.OrderedLights;
using Tembra.Games.Sets.Tunes;

namespace Tembra.Games.Challenge.Game400;

/// <summary>
/// The ordered-tap game whose order may name an option more than once, so that a lit one stays in play.
/// </summary>
public sealed class Game_400ChallengeController : LightsController
{
    public override bool HasAllCorrectAnswers => correctAnsGivenForCurrentChallenge >= Order.Length;

    /// <summary>By challenge and option.</summary>
    public required AudioClip[][] voices;

    private readonly TuneEar ear = new();
    private Settling echoing;

    protected override bool LocksLitOption => false;
    protected override bool SpendsRightAnswers => false;

    private IEnumerable<SceneObject> Tune => Order.Select(OptionObject);

    /// <summary>
    /// A player that is tapped twice in a hurry has been tapped once, unless the tune wants it twice.
    /// </summary>
    public override void CheckForCorrectAnswer(int itemSeqId)
    {
        if (itemSeqId == ansId && !echoing.IsOver && !IsCorrectTap(itemSeqId))
            return;
        echoing.Begin();
        base.CheckForCorrectAnswer(itemSeqId);
    }

    protected override void TakeAsNoAnswer(int option)
    {
        ansId = option;
        Sound(option);
    }

    protected override void OnChallengeStarting(int challenge) => ear.Forget();

    protected override bool IsCorrectTap(int index) => ear.Expects(OptionObject(index), Tune, IsHostSpeaking);

    protected override void OnCorrect(Answer answer)
    {
        ear.Hear(answer.Object, Tune, IsHostSpeaking);
        if (ear.Notes <= count)
            foreach (var other in Options.Where(option => option != answer.Option))
                PutOut(other);
        // This note is about to be counted.
        correctAnsGivenForCurrentChallenge = ear.Notes - 1;
        base.OnCorrect(answer);
    }

    protected override void StartOver()
    {
        ear.Forget();
        base.StartOver();
    }

    /// <summary>Each player sounds, and moves, at every tap.</summary>
    protected override void PlayCorrectSound(Answer answer) => Sound(answer.Index);

    protected override void OnLightShown(int option) => Sound(option);

    private void Sound(int player)
    {
        audioManagerInstance.PlayAudioClip(voices[ChallengeId - 1][player]);
        OptionObject(player).Play(Motions.Pulse);
    }
}
