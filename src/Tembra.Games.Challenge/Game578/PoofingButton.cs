namespace Tembra.Games.Challenge.Game578;

/// <summary>The green button, which comes and goes in a puff of cloud. Its parent is what grows and wiggles.</summary>
public sealed record PoofingButton(
    SceneObject greenButtonGameObject,
    Poof greenButtonPoofObject,
    AudioClip greenButtonPoofSound
)
{
    public const double GrowTime = 0.25;

    private const double PoofTime = 0.2;
    private const float Unseen = 0.1f;
    private const float FullGrown = 0.9f;

    private SceneObject greenButtonParent => greenButtonGameObject.Parent!;

    /// <returns>Whether it was still wanted once the cloud had risen.</returns>
    public async Task<bool> PoofIn(ChallengeController game, Func<bool> stillWanted)
    {
        if (!greenButtonGameObject.Active)
            PlayPoof(game);
        await game.WaitForSecondAsync(PoofTime);
        if (!stillWanted())
            return false;
        return greenButtonGameObject.Active = true;
    }

    public async Task PoofAway(ChallengeController game)
    {
        if (greenButtonGameObject.Active)
            PlayPoof(game);
        await game.WaitForSecondAsync(PoofTime);
        Hide();
    }

    /// <summary>Grows the first time, and wiggles after that.</summary>
    public void Beckon(ChallengeController game)
    {
        if (greenButtonParent.Scale.X < Unseen)
            game.StartRoutine(() => VisualEffetManager.ScaleObject(greenButtonParent, GrowTime, 1, 1));
        else if (greenButtonParent.Scale.X > FullGrown)
            game.Wiggles.Shake(greenButtonParent);
    }

    public void Hide() => greenButtonGameObject.Active = false;

    private void PlayPoof(ChallengeController game)
    {
        game.audioManagerInstance.PlayAudioClip(greenButtonPoofSound);
        greenButtonPoofObject.Play();
    }
}
