using Tembra.Games.Sets.Frogs;

namespace Tembra.Games.Challenge.Game528;

/// <summary>The frog's game of first letters.</summary>
public sealed class Game_528_OverrideCC : FrogButtonsController;

/// <summary>The taps of that game.</summary>
public sealed class Game_528_OverrideIM : FrogButtonsInput
{
    /// <summary>Meanwhile the frog is large, and in front of the letters.</summary>
    private const double JumpTime = 1.6;

    public override void Tap()
    {
        if (interactionObj != InteractionObj.Frog)
            base.Tap();
        else if (Pointer.IsTap || !Pointer.IsDown)
            Run(Jump);
    }

    /// <summary>It does so for one tap only, but can still be carried afterwards.</summary>
    private async Task Jump()
    {
        base.Tap();
        (When, Owner.Tag) = (() => false, Scenery.PointerOnly);
        await Wait.Seconds(JumpTime);
        Owner.Require<Collider>().Enabled = true;
    }
}
