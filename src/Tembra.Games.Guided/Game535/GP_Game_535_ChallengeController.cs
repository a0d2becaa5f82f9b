using Tembra.Games.Sets.Given;

namespace Tembra.Games.Guided.Game535;

/// <summary>Nothing hints, and a signal makes host and avatar vanish.</summary>
public sealed class GP_Game_535_ChallengeController : GivenController
{
    public required SceneObject HostCharacter;

    /// <summary>Both views of the avatar.</summary>
    public required SceneObject[] AvatarCharacter;

    public override PlayRules PlayRules { get; } =
        PlayRules.Given with
        {
            DemoOption = 1,
            Mouths = Mouths.BySignal,
            ThirdWrongAnswer = GiveUpRule.PassedUnderChallenge,
        };

    public void DeactivateCharacters()
    {
        foreach (var figure in AvatarCharacter.Append(HostCharacter))
            figure.Active = false;
    }
}
