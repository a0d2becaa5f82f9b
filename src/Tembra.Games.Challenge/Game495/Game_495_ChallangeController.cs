using Tembra.Games.Challenge.Sets.CookieTrays;

namespace Tembra.Games.Challenge.Game495;

/// <summary>The cookies leave their tray in sparkles when it is right, and in a poof when it is given up.</summary>
public sealed class Game_495_ChallangeController : CookieTrayController
{
    private const double GlideTime = 0.7;

    public required ParticleEmitter sparkleTray;
    public required Poof poof;

    /// <summary>As many cookies lie on the tray as belong there, whether or not they are the right ones.</summary>
    public bool HasEnough => draggedId.Count >= Rules.totalCorrectOptionsInEachChallenge;

    public override void FadeOutShapes()
    {
        sparkleTray.Play();
        base.FadeOutShapes();
    }

    public override void FadeInSkip()
    {
        poof.Play();
        audioManagerInstance.PlayAudioClip(Sounds.Poof);
        base.FadeInSkip();
    }

    /// <summary>The cookies that are missing glide onto the tray.</summary>
    protected override async Task ShowAnswer()
    {
        ShowRightOptions();
        foreach (var (id, option) in Options.Index().Where(entry => entry.Item.IsCorrect))
        {
            if (!draggedId.Add(id))
                continue;
            TransformAnimation.Fly(
                option.interactionObject,
                TargetList[ChallengeId - 1].oppObj[id].Position,
                withScaling: false,
                _ => audioManagerInstance.PlayAudioClip(fittingSound)
            );
            await WaitForSecondAsync(GlideTime);
        }
    }

    protected override void OnLost(int challenge) => TakeBackMistakes();

    protected override void ClearOptions() => FadeInSkip();
}
