namespace Tembra.Games.Guided.Game378;

/// <summary>One challenge's question, and its orange blocks in the order in which they are added.</summary>
public sealed record OppData(Sprite questionSprite, IReadOnlyList<SpriteRenderer> orangeBloks);

/// <summary>
/// Blue and orange blocks show a sum. In the last challenge the child adds the orange ones from a pile.
/// </summary>
public sealed class GP_Game_378ChallengeController : GuidedController
{
    public const int BuildingChallenge = 3;
    private const int AddedAfterSetBack = 2;

    public required SpriteRenderer questionSR;
    public required SpriteRenderer blueBlocksSR;
    public required SpriteRenderer orangePileSR;
    public required Collider orangePileCollider;

    /// <summary>The block in the child's hand.</summary>
    public required SceneObject orangeBlock;

    /// <summary>By challenge.</summary>
    public required IReadOnlyList<OppData> oppData;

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

    /// <summary>The blocks of challenge 1 that stand in for this challenge's while a correction plays.</summary>
    private IEnumerable<SpriteRenderer> StandIns => oppData[0].orangeBloks.Take(Blocks.Count);

    /// <summary>Once the orange blocks stand, only their sum is still to be found.</summary>
    public override void PlayMessagePrompt()
    {
        if (ChallengeId == BuildingChallenge && Blocks.All(block => block.Owner.Active))
            PlayFailedOptionPrompt();
        else
            base.PlayMessagePrompt();
    }

    protected override void OnMistakeExplained(int challenge)
    {
        foreach (var block in Blocks)
            (block.Color, block.Owner.Active) = (Color.White, true);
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

    /// <summary>
    /// An early mistake in the last challenge also sets the building back, and shows the blocks that are meant.
    /// </summary>
    protected override void WiggleWrongAnswer(Answer answer)
    {
        base.WiggleWrongAnswer(answer);
        if (ChallengeId != BuildingChallenge)
            return;

        (objAdded, orangePileCollider.Enabled) = (AddedAfterSetBack, true);
        Fade(orangePileSR, 1);
        FadeEach(Blocks, 0);
        foreach (var block in StandIns)
            block.Color = Color.White;
    }

    protected override void OnChallengeEnding(int challenge)
    {
        FadeQuestionAndOrnageBlocks(0);
        if (challenge == BuildingChallenge)
            FadeEach([.. StandIns, blueBlocksSR, orangePileSR], 0);
    }
}
