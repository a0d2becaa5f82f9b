/*
 * Checks how an avatar's look is changed, saved, read back and drawn on a rig. A look holds the
 * chosen styles and colours; it turns into a record for the backend and into an outfit for
 * comparison, and a rig shows it after an update. Tests that need the catalogue or saving start an
 * app without screens, while those about drawing alone use a bare host. The playing child's look
 * is one shared object, so a change made through it reaches the rigs that wear it.
 */
using Tembra.App.Avatars;
using Tembra.Art.Children;
using Tembra.Headless;
using Tembra.Playtesting;

namespace Tembra.App.Tests.Avatars;

public sealed class AvatarTests
{
    [Fact]
    public void Every_style_has_an_icon_to_download_and_sprites_and_survives_being_saved()
    {
        using var app = new TestApp(withScreens: false);
        // Pictures left on the disk would satisfy the check for the icon below, so they are
        // deleted and each one has to be downloaded.
        Array.ForEach(Directory.GetFiles(Constants.appDataPath, "*.png"), File.Delete);
        var child = app.PlayAs();
        var avatars = Enum.GetValues<ChildView>().Select(view => AvatarRig.Create(view)).ToList();
        var look = AvatarDataObject.AvatarData2;

        // The look is not reset between styles, so each one is tried on top of those chosen before
        // it. A style without variants passes null as its variant.
        foreach (var style in AvatarRecords.Categories.SelectMany(app.Catalogue().Styles))
        {
            look.SetAvatarObj(style, style.masterAvatarSubStyle.LastOrDefault());
            avatars.ForEach(avatar => avatar.UpdateAvatar());
            var read = new AvatarDataObject();
            read.ReadRecord(look.ToRecord(child.id, app.Catalogue()), app.Catalogue());

            // The hair under a hat is left out of the comparison on both sides; the test of saved
            // hats covers it.
            Assert.Equivalent(look.ToOutfit() with { UnderHat = null }, read.ToOutfit() with { UnderHat = null });
            app.RunUntil(() => DataSaver.loadImageSprite(style.avatar_style_icon) is not null);
            Assert.All(
                avatars.SelectMany(avatar => avatar.Owner.GetAllInChildren<SpriteRenderer>()),
                part => Assert.NotNull(part.Sprite)
            );
        }
    }

    [Fact]
    public void The_record_of_a_look_names_six_worn_styles_and_the_welcome_games_hats_keep_their_ids()
    {
        using var app = new TestApp(withScreens: false);
        app.PlayAs();
        var look = AvatarDataObject.Default();
        look.SetAvatarObj(app.Catalogue().getMasterAvatarStyle(159)!);

        var record = look.ToRecord(childId: 42, app.Catalogue());

        Assert.Equal((0, 42, 1, 1), (record.avatar_id, record.child_id, record.master_avatar_id, record.is_selected));
        // The order of the six items is part of what is checked, not just which ones there are.
        Assert.Equal([4, 2, 1, 3, 5, 6], record.avatarItem.Select(item => item.master_avatar_item_id));
        // Each item must have exactly one selected style. The first of them carries one variant
        // and the others none.
        Assert.Equal(
            [1, 0, 0, 0, 0, 0],
            record.avatarItem.Select(item =>
                Assert.Single(item.avatarStyle, style => style.is_selected == 1).avatarSubStyle.Count
            )
        );
        Assert.Equal(
            (17, "#ffffff", "#240D01"),
            (look.AvatarHairstyle, look.AvatarHairMainColor, look.AvatarHairSubColor)
        );
        Assert.Equal(8, app.Catalogue().getMasterAvatarStyle(50)!.asset_index);
    }

    /// <param name="visits">What is put on in each visit to the dressing room.</param>
    [Theory]
    [InlineData("Afro, Crown", "Afro")]
    [InlineData("Afro; Braids; Afro; Crown", "Afro")]
    [InlineData("Afro; Braids, Crown; Wizard hat; Pirate hat", "Braids")]
    public void Under_a_saved_hat_is_the_hair_that_it_was_put_on(string visits, string hair)
    {
        using var app = new TestApp(withScreens: false);
        var child = app.PlayAs();

        // A semicolon parts the visits and a comma the things put on in one visit. In the last
        // case Braids and Crown go on together and two more hats follow, so the hair beneath is
        // still Braids and not the Afro from the first visit.
        foreach (var visit in visits.Split("; "))
        {
            var look = AvatarDataObject.AvatarData2;
            foreach (var style in visit.Split(", ").Select(app.Style))
                look.SetAvatarObj(style, style.masterAvatarSubStyle.LastOrDefault());
            Assert.NotNull(app.Await(() => AvatarSaving.Save(look, child.id)));
            // The next visit starts from the look as it was saved, so the hair under the hat has
            // to survive the saving and not just stay in memory.
            look.CopyFrom(app.SavedLook(child.id));
        }

        var own = AvatarDataObject.AvatarData2.ToOutfit().OwnHair;
        // The last variant was chosen for each style, so the hair must have the last colour in the
        // wardrobe.
        Assert.Equal(new(app.Style(hair).asset_index, Color.Hex(Wardrobe.HairColors[^1].Main)), own);
    }

    [Fact]
    public void A_rig_shows_the_labels_and_colours_of_its_look()
    {
        using var host = new TestHost();
        var look = new AvatarDataObject
        {
            AvatarHairstyle = 3,
            AvatarShirt = 7,
            AvatarShoe = 30,
            AvatarBodyColor = "#804020",
        };
        AvatarCustomization avatar = null!;
        host.Load(() => avatar = AvatarRig.Create(look: look));
        Color TintOf(ChildLayer layer) => avatar.Part(layer).Owner.Require<SpriteRenderer>().Color;

        // The first set is the one that must contain the other, so the rig may wear more labels
        // than these. Hair is padded to two digits and shirts to three, the sleeve follows the
        // shirt, and shoe 30 has the label 31.
        Assert.Subset(
            avatar.Owner.GetAllInChildren<SpriteResolver>().Select(part => part.Label).ToHashSet(),
            new HashSet<string>
            {
                "HairHelmet_03",
                "Shirt_007",
                "LeftSleeve_007",
                "PTop_01",
                "Glass_000",
                "LeftShoes_31",
            }
        );
        Assert.Equal(Color.Black, TintOf(ChildLayers.Brows));

        (look.AvatarBodyColor, look.AvatarHairMainColor, look.AvatarHairSubColor) = ("no colour", "#ffffff", "#240D01");
        // The text that is no colour must leave the skin as it was, so the head is still #804020,
        // while hair and brows take their new colours.
        avatar.UpdateAvatar();

        Assert.Equal(
            [Color.Hex("#804020"), Color.White, Color.Hex("#240D01")],
            new[] { ChildLayers.Head, ChildLayers.Hair, ChildLayers.Brows }.Select(TintOf)
        );
    }

    [Fact]
    public void A_rig_wears_the_playing_childs_look_unless_an_adult_explores_or_it_has_its_own()
    {
        using var app = new TestApp(withScreens: false).Start();
        var own = new AvatarDataObject();

        Assert.Same(AvatarDataObject.AvatarData2, AvatarRig.Create().avatarDataObj);
        Assert.Same(own, AvatarRig.Create(look: own).avatarDataObj);
        // The shared look is compared before this switch, because exploring makes a new rig take
        // the other look.
        app.Store.explore_game_mode = true;
        Assert.Same(AvatarDataObject.AvatarData1, AvatarRig.Create().avatarDataObj);
    }

    [Fact]
    public void An_avatar_blinks_now_and_then_and_smiles_with_its_eyes_while_it_celebrates()
    {
        using var host = new TestHost();
        AvatarCustomization avatar = null!;
        host.Load(() => avatar = AvatarRig.Create());

        // The eyes must close within about five seconds, and a quarter of a second later they have
        // to be open again, so a blink is short.
        host.RunUntil(() => avatar.avatarEye.Label == ChildLayers.EyesClosed, within: 5.1);
        host.Run(0.25);
        Assert.Equal(ChildLayers.EyesOpen, avatar.avatarEye.Label);

        avatar.Animator.SetTrigger("Av_F_Celebration_3");
        host.Run(0.2);
        Assert.Equal(ChildLayers.EyesHappy, avatar.avatarEye.Label);
    }
}
