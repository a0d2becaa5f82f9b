namespace Tembra.Games.Guided.Game214;

/// <summary>Three challenges about tiles: all the squares, the triangles, and then the squares but for the last four.</summary>
public sealed class GP_Game_214ChallengeController : GuidedController
{
    public const int SquaresLeftOut = 4;

    /// <summary>By option.</summary>
    public required ParticleEmitter[] sparkles;

    public required SpriteRenderer[] SquareSprites;
    public required SpriteRenderer[] TriangleSprites;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Mouths = Mouths.FirstAtEnd,
            Cheer = Cheer.Plain | Cheer.Grow,
            ExtraCorrectDelay = 0.3,
            ChallengeEndDelay = 1,
            SkipFadeTime = 0.75,
        };

    private SpriteRenderer[] ShapeSet =>
        ChallengeId switch
        {
            1 => SquareSprites,
            2 => TriangleSprites,
            3 => SquareSprites[..^SquaresLeftOut],
            _ => [],
        };

    public void FadeInShapeSprites() => FadeEach(ShapeSet, 1);

    protected override void SparkleFor(Answer answer) => sparkles[answer.Index].Play();

    protected override void OnChallengeEnding(int challenge) => FadeEach(ShapeSet, 0);

    protected override void OnAnswerSeen(int challenge) => FadeEach(ShapeSet, 0, SkipFadeTime);
}
