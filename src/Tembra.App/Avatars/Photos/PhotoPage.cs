/*
 * Builds the photo screen's controls once and switches between three views of them: the live
 * camera, the picture taken, and the crop window. ShowCamera, ShowPicture and ShowAdjustPage all
 * start with Offer, which hides the optional controls and puts back the defaults, and then turn on
 * what their view needs. Preview is separate: it changes the image alone, so that live frames can
 * pass through it without touching the rest. The page decides nothing itself; TakePhotoState sets
 * the click handlers, calls the views and enables or disables the camera buttons.
 */
using SkiaSharp;
using Tembra.App.Screens.Pages;
using Tembra.App.Teachers.Controls;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Avatars.Photos;

/// <summary>
/// The controls of the photo screen: the picture or the crop window on the left, what can be done on the right.
/// </summary>
public sealed class PhotoPage : Modal
{
    public const string TakeTitle = "Take or Upload a Picture";
    public const string AdjustTitle = "Adjust Picture";
    public const string NoFileDialog =
        "The window for choosing a file could not be opened. On Linux it needs the program \"zenity\": install it, then try again.";

    private const float Side = PhotoFile.Side;

    public readonly Notice problem = new();
    public readonly Notice news = new(Tone.Good);
    /// <summary>
    /// Cover fills the square even with a wide camera frame, so part of the frame is out of sight
    /// here; OnClickTakePhoto cuts the picture to a square to match.
    /// </summary>
    public readonly Image image = new()
    {
        Name = "Photo",
        Width = Side,
        Height = Side,
        Fit = ImageFit.Cover,
        Radius = Space.ControlRadius,
    };
    public readonly CropImage imgCropper = new();
    public readonly SliderBar croppingSlider = new()
    {
        Name = "Zoom",
        Min = 1,
        Max = CropImage.MostZoom,
        Value = 1,
    };
    public readonly TextButton btn_TakePhoto = new PrimaryButton("Take Photo", Icons.Camera);
    public readonly TextButton btn_UploadPhoto = new SecondaryButton("Upload a Picture", Icons.Document);
    public readonly Button laterButton = new SecondaryButton("Add Photo Later", Icons.Clock);
    public readonly Button btn_FlipCamera = new SecondaryButton("Switch Camera", Icons.Refresh);
    public readonly Button retakeButton = new SecondaryButton("Retake", Icons.Camera);
    public readonly Button btn_RotatePhoto = new SecondaryButton("Rotate", Icons.Refresh);
    public readonly Button brightenImageButtonOn = new SecondaryButton("Brighten", Icons.Plus);
    public readonly Button brightenImageButtonOff = new SecondaryButton("Undo Brighten", Icons.Close);
    public readonly Button btn_SavePhoto = new PrimaryButton("Save Photo", Icons.Check);
    public readonly Button backButton = PageActions.BackArrow("Photo back");
    public readonly Button returnAreaBtn = new SecondaryButton("Return to Teacher Area") { Name = "Photo return" };
    public readonly Button yesBtn = new SecondaryButton("Yes");
    public readonly Button noBtn = new PrimaryButton("No");
    public readonly Dialog confirmationPanelGameObject = new("Leave without saving?");
    public readonly Paragraph consequence = new("");

    private readonly PageHeader header;
    private readonly FormField zoom;

    /// <summary>
    /// The header and the zoom field are made here because they take other controls of the page,
    /// which a field initializer may not refer to.
    /// </summary>
    public PhotoPage()
    {
        (header, zoom) = (new(TakeTitle, "", returnAreaBtn), new("Zoom", croppingSlider));
        confirmationPanelGameObject.Body.Add(consequence);
        confirmationPanelGameObject.Buttons.Children = [yesBtn, noBtn];
        var sides = new Row
        {
            Gap = Space.Wide,
            AlignItems = Align.Stretch,
            Children = [Window(), Actions()],
        };
        Children =
        [
            new Image(Brand.Backdrop),
            backButton,
            new TeacherPage(header, new Card { Children = [sides] }),
            new FooterState(),
            confirmationPanelGameObject,
        ];
    }

    /// <summary>What to do now.</summary>
    public Label advice => header.Explanation;

    /// <summary>Whether the photo is for a child who has just been added, and who has a place without it.</summary>
    public bool IsForNewChild { get; set; }

    /// <summary>The live picture, or the place where it would be.</summary>
    public void ShowCamera(bool hasCamera)
    {
        Offer(
            TakeTitle,
            hasCamera
                ? "Fill the square with the face, then take the photo."
                : "No camera was found. You can upload a picture from this computer."
        );
        // The three buttons show even without a camera. TakePhotoState greys out those that cannot
        // be used, and the main button moves from taking to uploading.
        btn_TakePhoto.Visible = btn_UploadPhoto.Visible = btn_FlipCamera.Visible = true;
        (btn_TakePhoto.IsMain, btn_UploadPhoto.IsMain) = (hasCamera, !hasCamera);
        // Offer has just turned this on, but a live picture gives nothing to save yet.
        btn_SavePhoto.Visible = false;
        laterButton.Visible = IsForNewChild;
        // Must follow Offer, which empties the news.
        news.Text = IsForNewChild ? "The child has been added." : "";
    }

    /// <summary>
    /// One of the two brighten buttons shows at a time, chosen by whether the picture is brightened
    /// now. The save button is already on from Offer.
    /// </summary>
    public void ShowPicture(bool isBrightened)
    {
        Offer(TakeTitle, "Turn or brighten the photo if it needs it, then save it.");
        retakeButton.Visible = btn_RotatePhoto.Visible = true;
        (isBrightened ? brightenImageButtonOff : brightenImageButtonOn).Visible = true;
    }

    public void ShowAdjustPage()
    {
        Offer(
            AdjustTitle,
            "Drag the picture, or move it with the arrow keys, and zoom until the face fills the square."
        );
        (image.Visible, imgCropper.Visible, zoom.Visible) = (false, true, true);
        // The save button doubles as the crop button: its handler tells the two apart by the
        // screen's state, not by this text. Offer puts the usual text back for the next view.
        btn_SavePhoto.Text = "Crop";
        // Puts the slider back to no zoom without raising Changed, which would call the cropper's
        // SetScale before the new picture has been handed to it.
        croppingSlider.SetWithoutNotify(1);
    }

    /// <param name="mirrored">A camera that faces its user shows them as a mirror would.</param>
    public void Preview(SKImage? picture, bool mirrored, int quarterTurns)
    {
        // With no picture the image is empty, and the person icon behind it in the window shows
        // through.
        image.Sprite = picture is null ? null : Sprite.FromImage("photo", picture);
        image.Owner.Scale = new Vector2(mirrored ? -1 : 1, 1);
        // Mirroring and turning are put on the element, while the picture's pixels stay as they
        // are. Two quarter turns give -180; Save later works the same count into the pixels, where
        // RotateTexture turns clockwise.
        image.Owner.Rotation = -90 * quarterTurns;
    }

    /// <summary>
    /// Brings the page to a known state, whatever view came before. A control that some view turns
    /// on must be in the list below, or it would stay visible when the next view is shown.
    /// </summary>
    private void Offer(string title, string explanation)
    {
        (header.Title.Text, advice.Text, problem.Text) = (title, explanation, "");
        news.Text = "";
        Element[] optional =
        [
            imgCropper,
            zoom,
            btn_TakePhoto,
            btn_UploadPhoto,
            btn_FlipCamera,
            laterButton,
            retakeButton,
            btn_RotatePhoto,
            brightenImageButtonOn,
            brightenImageButtonOff,
            btn_SavePhoto,
        ];
        foreach (var element in optional)
            element.Visible = false;
        btn_SavePhoto.Text = "Save Photo";
        // The defaults suit a finished picture. The other two views turn off what they do not
        // want, so this has to come after the loop, which has hidden the save button.
        image.Visible = btn_SavePhoto.Visible = true;
    }

    /// <summary>
    /// The icon lies at the bottom as the placeholder. The image and the cropper share the place
    /// above it, and ShowAdjustPage and Offer swap them by visibility.
    /// </summary>
    private Stack Window() =>
        new()
        {
            Width = Side,
            Height = Side,
            Background = new Box(Shades.PrimarySoft, Space.ControlRadius),
            Children =
            [
                new Icon(Icons.Person, Shades.Primary.WithAlpha(0.35f), 220) { Anchor = Anchor.Center },
                image,
                imgCropper,
            ],
        };

    /// <summary>
    /// Holds the buttons of all views at once; which of them are seen is left to Offer and the view
    /// methods.
    /// </summary>
    private Column Actions() =>
        new()
        {
            Grow = 1,
            Gap = Space.Medium,
            Children =
            [
                news,
                problem,
                btn_TakePhoto,
                btn_UploadPhoto,
                btn_FlipCamera,
                laterButton,
                btn_RotatePhoto,
                brightenImageButtonOn,
                brightenImageButtonOff,
                retakeButton,
                zoom,
                new Spacer(),
                btn_SavePhoto,
            ],
        };
}
