using Tembra.Games.Sets.Stories;

namespace Tembra.Games.Challenge.Game357;

/// <summary>A thing in the story, which takes one tap once the timeline has its collider on.</summary>
public sealed class Game357_IntroInteraction : StoryTap
{
    public override bool IsOpen => base.IsOpen && Owner.Require<Collider>().IsLive;

    /// <summary>The chick cannot be carried. Yet who pulls it here has sent it here, too.</summary>
    protected override void OnUpdate()
    {
        if (Pointer.WentUp && IsOpen && Owner.IsPulledOnto())
            Tap();
    }

    protected override void Act()
    {
        Owner.Require<Collider>().Enabled = false;
        IntroInstance.audioManagerInstance.PlaySfxAudios(true);
        base.Act();
    }
}
