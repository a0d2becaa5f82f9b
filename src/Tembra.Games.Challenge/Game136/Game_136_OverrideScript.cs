namespace Tembra.Games.Challenge.Game136;

/// <summary>The letter of one option position, by challenge.</summary>
public sealed record LetterStringHolder(string[] letterName);

/// <summary>The colours of one challenge, by option position.</summary>
public sealed record ColorInfoHolder(Color[] letterColor, Color[] ColorHighLight);

/// <summary>The ships of one challenge, by option position.</summary>
public sealed record SpriteInfoHolder(Sprite[] spaceShipSprite);

/// <summary>The same ships serve every challenge, each time with other letters and in other colours.</summary>
public sealed class Game_136_OverrideScript : ChallengeController
{
    // By option position.
    public required SpriteResolver[] letterSprite;
    public required SpriteResolver[] letterHighlight;
    public required IReadOnlyList<LetterStringHolder> letterHolder;

    // By challenge.
    public required IReadOnlyList<ColorInfoHolder> colorHolder;
    public required IReadOnlyList<SpriteInfoHolder> spriteHolder;
    public bool isColorChangeOppWise;

    private string letterCategory = "";
    private string letterHighlightCategory = "";

    /// <summary>"BL" for B and for digits likewise, "bl" for b.</summary>
    public static string HighlightOf(string letter) => letter.PadRight(2, letter[0] <= 'Z' ? 'L' : 'l');

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        for (var position = 0; position < Math.Min(Options.Count, letterSprite.Length); position++)
        {
            Label(position, ChallengeId - 1);
            if (isColorChangeOppWise)
                OptionObject(position).Picture().Sprite = spriteHolder[ChallengeId - 1].spaceShipSprite[position];
        }
    }

    protected override void OnStart()
    {
        base.OnStart();
        (letterCategory, letterHighlightCategory) = (letterSprite[0].Category, letterHighlight[0].Category);
        for (var position = 0; position < letterSprite.Length; position++)
            Label(position, round: 0);
    }

    private static void Show(SpriteResolver part, string category, string label, Color color)
    {
        part.Set(category, label);
        part.Owner.Picture().Color = color.WithAlpha(part.Owner.Picture().Alpha);
    }

    private void Label(int position, int round)
    {
        var (letter, colors) = (letterHolder[position].letterName[round], colorHolder[round]);
        Show(letterSprite[position], letterCategory, letter, colors.letterColor[position]);
        Show(letterHighlight[position], letterHighlightCategory, HighlightOf(letter), colors.ColorHighLight[position]);
    }
}
