namespace Tembra.Games.Guided.Game027;

/// <summary>The options are bare pictures, which fade in at each question.</summary>
public sealed class GP_Game_027ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Mouths = Mouths.FirstAtEnd | Mouths.GesturesAtEnd,
        };

    /// <summary>Hands the voice to the second speaker, whatever its name says.</summary>
    public void SwitchTOFirstMouthResolver() => SwitchMouthResolver();
}
