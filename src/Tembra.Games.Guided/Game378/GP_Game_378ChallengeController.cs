namespace Tembra.Games.Guided.Game378;

/// <summary>One challenge's question, and its orange blocks in the order in which they are added.</summary>
public sealed record OppData(Sprite questionSprite, IReadOnlyList<SpriteRenderer> orangeBloks);

/// <summary>
/// Blue and orange blocks show a sum. In the last challenge the child adds the orange ones from a pile, and is asked
/// for the sum once they stand.
/// </summary>
public sealed class GP_Game_378ChallengeController : GuidedController
{
    public const int BuildingChallenge = 3;

    public required SpriteRenderer questionSR;
    public required SpriteRenderer blueBlocksSR;
    public required SpriteRenderer orangePileSR;
    public required Collider orangePileCollider;

    /// <summary>The block in the child's hand.</summary>
    public required SceneObject orangeBlock;

    /// <summary>By challenge.</summary>
    public required IReadOnlyList<OppData> oppData;

    /// <summary>Where the sum is asked for, once all blocks stand.</summary>
    public required double questionAfterBuilding;

    private int objAdded;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Mouths = Mouths.BySignal,
            Cheer = Cheer.Plain | Cheer.Grow,
            WrongWiggle = WiggleMoment.AfterScore,
            WigglesBelow = 3,
            RefreshesOptionsAtEnd = true,
            SkipFadeTime = null,
        };
    private IReadOnlyList<SpriteRenderer> Blocks => oppData[ChallengeId - 1].orangeBloks;

    /// <summary>Once the orange blocks stand, only their sum is still to be found.</summary>
    public override void PlayMessagePrompt()
    {
        if (ChallengeId == BuildingChallenge && Blocks.All(block => block.Owner.Active))
            PlayFailedOptionPrompt();
        else
            base.PlayMessagePrompt();
    }

    public void AddCube()
    {
        if (Blocks.ElementAtOrDefault(objAdded++) is { } block)
            TransformAnimation.Fly(
                orangeBlock,
                block.Owner.Position,
                withScaling: false,
                _ =>
                {
                    (block.Color, block.Owner.Active, orangeBlock.Picture().Enabled) = (Color.White, true, false);
                    audioManagerInstance.PlayAudioClip(Sounds.Snap);
                    if (block == Blocks[^1])
                        this.ContinueAt(questionAfterBuilding);
                }
            );
        if (objAdded < Blocks.Count)
            return;

        orangePileCollider.Enabled = false;
        Fade(orangePileSR, 0);
    }

    public void FadeQuestionAndOrnageBlocks(float alpha)
    {
        FadeEach([questionSR, .. Blocks], alpha);
        if (ChallengeId == 1 && !challengeCompleted)
            Fade(blueBlocksSR, alpha);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        Blank(questionSR);
        questionSR.Sprite = oppData[challenge - 1].questionSprite;
        foreach (var block in Blocks)
            block.Color = Color.White;
    }

    /// <summary>The sum is explained beside all of its blocks, also to a child who has not laid them.</summary>
    protected override void OnLost(int challenge)
    {
        foreach (var block in Blocks.Where(block => !block.Owner.Active))
        {
            (block.Alpha, block.Owner.Active) = (0, true);
            Fade(block, 1);
        }
        foreach (var option in Options)
            option.interactionObject.Parent!.Active = true;
    }

    protected override void OnChallengeEnding(int challenge)
    {
        FadeQuestionAndOrnageBlocks(0);
        if (challenge == BuildingChallenge)
            FadeEach([blueBlocksSR, orangePileSR], 0);
    }
}
