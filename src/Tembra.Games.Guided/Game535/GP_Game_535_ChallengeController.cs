using Tembra.Games.Guided.Sets.Given;

namespace Tembra.Games.Guided.Game535;

/// <summary>Nothing hints, and a signal makes host and avatar vanish.</summary>
public sealed class GP_Game_535_ChallengeController : GivenController
{
    private const double SmokeInterval = 0.3;

    public required SceneObject HostCharacter;

    /// <summary>Who sits on the host's head.</summary>
    public required SceneObject Friend;

    /// <summary>Both views of the avatar.</summary>
    public required SceneObject[] AvatarCharacter;

    public override PlayRules PlayRules { get; } =
        OneByOneRules with
        {
            DemoOption = 1,
            Mouths = Mouths.BySignal,
            ThirdWrongAnswer = GiveUpRule.PassedUnderChallenge,
        };

    /// <summary>Smoke rises around host and avatar until both are gone.</summary>
    public void RaiseSmoke() =>
        Every(
            SmokeInterval,
            () =>
            {
                if (!HostCharacter.Active)
                    return;
                foreach (var feet in (Vector2[])[Floor.Host, Floor.Avatar])
                    Fx.Poof.PlayAt(feet + Vector2.UnitY * 1.5f, 2);
                Fx.Poof.PlayAt(Friend.Position + Vector2.UnitY * 0.5f, 1.5f);
            },
            firstAfter: 0
        );

    public void DeactivateCharacters()
    {
        foreach (var figure in AvatarCharacter.Append(HostCharacter))
            figure.Active = false;
    }
}
