using Tembra.Games.Challenge.Sets.Stories;

namespace Tembra.Games.Challenge.Game357;

/// <summary>A thing in the story, which takes one tap once the timeline has its collider on.</summary>
public sealed class Game357_IntroInteraction : StoryTap
{
    public override bool IsOpen => base.IsOpen && Owner.Require<Collider>().IsLive;

    protected override void Act()
    {
        Owner.Require<Collider>().Enabled = false;
        IntroInstance.audioManagerInstance.PlaySfxAudios(true);
        base.Act();
    }
}
