namespace Tembra.Games.Challenge.Game557;

/// <summary>Each tap takes the next of its times, and it unlocks again for as long as any are left.</summary>
public sealed class Override_Game_557_InteractionManager : StoryButton
{
    private const double LockTime = 2;

    public required List<double> skipButtonUpTime;

    private int presses;

    protected override double NextTime => skipButtonUpTime[presses];

    protected override void OnButtonTouched()
    {
        presses++;
        base.OnButtonTouched();
        Run(async () =>
        {
            await Delay(LockTime);
            ResetCollider();
        });
    }

    private void ResetCollider() => interactionButtonCollider.Enabled = presses < skipButtonUpTime.Count;
}
