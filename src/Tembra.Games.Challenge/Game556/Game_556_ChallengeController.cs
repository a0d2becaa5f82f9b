using Tembra.Games.Sets.Storeys;

namespace Tembra.Games.Challenge.Game556;

/// <summary>The third wrong answer brings the options back, and the skip follows.</summary>
public sealed class Game_556_ChallengeController : StoreysController
{
    public required FigureMaterial avatarMaterial;
    public required FigureMaterial hostMaterial;

    protected override FigureMaterial[] Figures => [avatarMaterial, hostMaterial];
}
