using Tembra.Games.Sets.Storeys;

namespace Tembra.Games.Challenge.Game557;

/// <summary>The options fade away before a challenge is given up, and the camera comes back down from the roof.</summary>
public sealed class Override_Game_557_ChallengeController : StoreysController
{
    private const double SnapDelay = 0.5;

    public required FigureMaterial AvatarMaterial;
    public required FigureMaterial HostMaterial;

    protected override FigureMaterial[] Figures => [AvatarMaterial, HostMaterial];

    public void SnapCameraToOriginalPosition() =>
        Run(async () =>
        {
            await WaitForSecondAsync(SnapDelay);
            Camera.Main.Owner.Position = Camera.Main.Owner.Position with { Y = 0 };
        });

    protected override async Task OnThirdMistake()
    {
        if (effectManagerInstance.shouldWrongAnswerShowBack)
            FadeInAllOptionSprites();
        await WaitForSecondAsync(FadeSpeed);
        FadeAllOptions(FadeSpeed);
        SkipAfter3WrongAns();
    }
}
