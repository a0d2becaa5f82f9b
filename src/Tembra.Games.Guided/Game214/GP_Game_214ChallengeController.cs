namespace Tembra.Games.Guided.Game214;

/// <summary>Three challenges about tiles: all the squares, the triangles, and then the squares but for the last four.</summary>
public sealed class GP_Game_214ChallengeController : GuidedTapController
{
    public const int SquaresLeftOut = 4;

    /// <summary>By option.</summary>
    public required ParticleEmitter[] sparkles;

    public required SpriteRenderer[] SquareSprites;
    public required SpriteRenderer[] TriangleSprites;

    protected override Mouths Mouths => Mouths.FirstAtEnd;

    protected override Cheer Cheer => Cheer.Plain | Cheer.Grow;

    protected override double ExtraCorrectDelay => 0.3;

    protected override double ChallengeEndDelay => 1;

    protected override double SkipFadeTime => 0.75;

    protected override double SkipDelay => SkipFadeTime;

    private SpriteRenderer[] ShapeSet =>
        ChallengeId switch
        {
            1 => SquareSprites,
            2 => TriangleSprites,
            3 => SquareSprites[..^SquaresLeftOut],
            _ => [],
        };

    public void FadeInShapeSprites() => FadeEach(ShapeSet, 1);

    protected override void Sparkle(Answer answer) => sparkles[answer.Index].Play();

    protected override void OnChallengeEnding(int challenge) => FadeEach(ShapeSet, 0);

    protected override void OnSkip(int challenge) => FadeEach(ShapeSet, 0, SkipFadeTime);
}
