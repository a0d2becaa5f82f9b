namespace Tembra.Games.Challenge.Game609;

/// <summary>A cookie at the end of the game. Each tap takes a bite out of it.</summary>
public sealed class Game_609_EndGameChallengeEatCoockies : Tappable
{
    /// <summary>The cookie after each bite.</summary>
    public required Sprite[] sprites;
    public required Game_609_Challenge_Controller game_609_Challenge_Controller;

    private int bites;

    /// <summary>Leaves nothing but crumbs.</summary>
    public void EatUp() => Owner.Picture().Sprite = sprites[^1];

    protected override void Act()
    {
        var game = game_609_Challenge_Controller;
        if (bites < sprites.Length)
        {
            Owner.Picture().Sprite = sprites[bites++];
            game.noOfTapsClick++;
            game.PlayCrunchAudioClip();
        }
        else
            Owner.Require<Collider>().Enabled = false;
        if (game.noOfTapsClick >= Game_609_Challenge_Controller.BitesToFinish)
            game.StopGivenCourotine();
    }
}

/// <summary>A shape, which is dragged although the game's kind is tapping.</summary>
public sealed class Game_609_Intraction_Manager : GameOption<Game_609_Challenge_Controller>
{
    protected override bool IsDraggable => true;
}

/// <summary>A cookie keeps the focus, so that Enter bites again.</summary>
public sealed class Game_609_KeyBoardAccessibility() : StageKeyboard(new() { KeepsFocusOnExtras = true });
