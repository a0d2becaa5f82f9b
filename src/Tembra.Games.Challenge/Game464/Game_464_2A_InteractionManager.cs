using Tembra.Games.Challenge.Sets.DriftingClouds;

namespace Tembra.Games.Challenge.Game464;

/// <summary>The row ends with a letter that goes by its name. Nobody asks for the right one once it has gone by.</summary>
public sealed class Game_464_2A_InteractionManager : DriftingLetter<Game_464_2A_ChallangeController>
{
    public const string ExitArea = "ExitArea";
    private const string FifthLetter = "Letter_05";

    protected override SceneObject Carrier => Game.HasOwnRow ? Owner.Parent! : Owner.Parent!.Parent!;

    protected override bool EndsRow =>
        Owner.Name
        == Game.ChallengeId switch
        {
            8 or 9 or 10 or 12 => "Letter_06",
            13 => "Letter_07",
            _ => FifthLetter,
        };

    protected override void OnOverlapBegin(Collider other) =>
        Game.stopPropmt |= other.Owner.Name == ExitArea && Option is { IsCorrect: true };
}
